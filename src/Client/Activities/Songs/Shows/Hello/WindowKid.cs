using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Physicals;
using GameEngine;
using Tech.Flow;
using Tech.General;
using static Client.Activities.Songs.Shows.Hello.HelloShowConst;
using States = Client.Animations.World.Physicals.Actors.Player.StudentHelloSongAnimController.StudentHelloSongAnimControllerAnimations;

namespace Client.Activities.Songs.Shows.Hello;

/// <summary>Decides which classmate of the Hello show is at which window, and plays their animations there.</summary>
public static class WindowKid
{
    private const int AskingKidCount = 3;
    private const float MinPopUpPauseSeconds = 0.5f;
    private const float MaxPopUpPauseSeconds = 2;
    private const float PopUpSeconds = 3.1f;
    private const float MaxExitDelaySeconds = 0.2f;

    private static readonly List<Animation> WindowQuestionAnims = [States.HelloWindowQuestion1, States.HelloWindowQuestion2];
    private static readonly List<Animation> WindowHelloAnims = [States.WindowEnterHello1, States.WindowEnterHello2, States.WindowEnterHello3];

    /// <summary>The states out of which a classmate ducks when it is stopped.</summary>
    private static readonly Animation[] InterruptibleAnims =
        [States.WindowEnterHello1, States.WindowEnterHello2, States.WindowEnterOk1, States.WindowEnterWow1, States.WindowEnterCool1, States.HelloWindowIdle1];

    /// <summary>The classmate at each window; null for a free one. A classmate that has ducked keeps its window until <see cref="Remove"/> frees it.</summary>
    private static OrderedDictionary<SceneObject, StudentNamed?> _kidAtWindows = [];

    private static Dictionary<StudentNamed, Coroutine> _showingUpRandomlyCoros = [];
    private static Dictionary<StudentNamed, Coroutine> _showingUpCoros = [];
    private static List<StudentNamed> _windowKidQueue = [];
    private static bool _forceGoto;
    private static BuildingSide _forceGotoSide;

    public static Dictionary<BuildingSide, List<SceneObject>> Windows { get; private set; } = [];

    /// <summary>The windows without a classmate; while a side is forced, only those of that side.</summary>
    public static List<SceneObject> FreeWindows =>
        [.. _kidAtWindows.Keys.Where(static window => _kidAtWindows[window] == null && (!_forceGoto || Windows[_forceGotoSide].Contains(window)))];

    /// <summary>The names of the classmates at windows, from the first window on the left to the last on the right.</summary>
    public static List<string> Names => Kids.ConvertAll(static kid => kid.ActorName.ToString());

    private static List<StudentNamed> Kids => [.. _kidAtWindows.Values.OfType<StudentNamed>()];

    /// <summary>Starts with new windows, all of them free.</summary>
    public static void Prepare(Dictionary<BuildingSide, List<SceneObject>> windows)
    {
        Windows = windows;
        _kidAtWindows = [];
        _showingUpRandomlyCoros = [];
        _showingUpCoros = [];
        _forceGoto = false;
        foreach (var window in windows.Values.SelectMany(static side => side))
            _kidAtWindows[window] = null;
    }

    /// <summary>Lets a classmate appear at a random free window.</summary>
    /// <param name="paramType">The topic of the next question to the main kid, which decides the entrance.</param>
    /// <param name="remain">Whether the classmate stays in sight afterwards.</param>
    public static void Add(StudentNamed kid, ParameterType paramType, bool remain)
    {
        Remove(kid);
        var window = Rand.RandomItem(FreeWindows);
        _kidAtWindows[window] = kid;
        kid.SetParentAndReset(window);
        _showingUpCoros[kid] = kid.NewCoroutine(() => Appear(kid, paramType, remain));
    }

    /// <summary>Frees the window of a classmate and ends its appearance there.</summary>
    public static void Remove(StudentNamed kid)
    {
        if (_kidAtWindows.FirstOrDefault(entry => entry.Value == kid).Key is { } window)
            _kidAtWindows[window] = null;
        EndRoutine(_showingUpCoros, kid);
    }

    /// <summary>Lets a classmate pop up at random windows again and again.</summary>
    public static void StartShowingUp(StudentNamed kid)
    {
        EndRoutine(_showingUpRandomlyCoros, kid);
        _showingUpRandomlyCoros[kid] = kid.NewCoroutine(() => ShowUpRandomly(kid));
    }

    /// <summary>Ends the random pop-ups of a classmate and lets it duck.</summary>
    public static void StopShowingUp(StudentNamed kid)
    {
        EndRoutine(_showingUpRandomlyCoros, kid);
        if (kid.IsPlayingAnimation(InterruptibleAnims))
            kid.FadeTo(States.HelloWindowExit1);
    }

    /// <summary>Not used at present.</summary>
    public static void StartShowingUpAll() => Kids.ForEach(StartShowingUp);

    /// <param name="delayed">Whether the classmates duck one shortly after the other.</param>
    public static void StopShowingUpAll(bool delayed)
    {
        foreach (var kid in Kids)
        {
            if (delayed)
                kid.NewScheduleOncef(Rand.NextFloat(MaxExitDelaySeconds), () => StopShowingUp(kid));
            else
                StopShowingUp(kid);
        }
    }

    /// <summary>Keeps the classmates to the windows of one side, and queues them for <see cref="ShowUp"/>.</summary>
    public static void ForceGoto(BuildingSide side)
    {
        _forceGoto = true;
        _forceGotoSide = side;
        MakeWindowKidQueue();
    }

    public static void StopForceGoto() => _forceGoto = false;

    public static void MakeWindowKidQueue()
    {
        _windowKidQueue = Kids;
        if (_windowKidQueue.Count < AskingKidCount)
            throw new InvalidOperationException("_windowKidQueue.Count must be more than 3");
    }

    /// <summary>Brings the next classmate of the queue to a window, where it stays.</summary>
    /// <param name="key">The animation event that asks for it; ignored.</param>
    public static void ShowUp(string key)
    {
        if (_windowKidQueue is not [var kid, ..])
            throw new InvalidOperationException("_windowKidQueue.Count must not empty!");
        _windowKidQueue.RemoveAt(0);
        Add(kid, MainKid.CurrentParamType, remain: true);
    }

    /// <param name="key">The animation event that asks for it; ignored.</param>
    public static void AllAsk(string key) => Kids.ForEach(static kid => kid.FadeTo(Rand.RandomItem(WindowQuestionAnims)));

    /// <summary>Forgets the windows and classmates of a show that has ended.</summary>
    internal static void Reset()
    {
        Prepare([]);
        _windowKidQueue = [];
    }

    private static void EndRoutine(Dictionary<StudentNamed, Coroutine> routines, StudentNamed kid)
    {
        if (routines.Remove(kid, out var routine))
            routine.Delete();
    }

    private static Animation EntranceFor(ParameterType paramType) => paramType switch
    {
        ParameterType.Age => States.WindowEnterOk1,
        ParameterType.Emotion => States.WindowEnterWow1,
        ParameterType.Action => States.WindowEnterCool1,
        _ => Rand.RandomItem(WindowHelloAnims),
    };

    private static IEnumerator Appear(StudentNamed kid, ParameterType paramType, bool remain)
    {
        yield return PlayThrough(kid, EntranceFor(paramType));
        if (!remain)
            yield return PlayThrough(kid, States.HelloWindowExit1);
    }

    private static IEnumerator PlayThrough(StudentNamed kid, Animation state)
    {
        kid.PlayAnimation(state);
        yield return null;
        yield return AnimationUtility.GetCurrentClipLengthSeconds(kid.ActorController.Animator);
    }

    private static IEnumerator ShowUpRandomly(StudentNamed kid)
    {
        while (true)
        {
            yield return Rand.NextFloat(MinPopUpPauseSeconds, MaxPopUpPauseSeconds);
            Add(kid, ParameterType.Name, remain: false);
            yield return PopUpSeconds;
        }
    }
}
