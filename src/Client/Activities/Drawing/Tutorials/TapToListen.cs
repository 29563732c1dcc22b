using System.Collections;
using System.Collections.Generic;
using Client.Activities.Common.UITutorial;
using Tech.Flow;
using Phase = Client.Activities.Drawing.DrawingActivity.ActivityGameState;

namespace Client.Activities.Drawing.Tutorials;

/// <summary>A step that reminds a child who hesitates of how to hear the title again.</summary>
public abstract class TapToListen(UITutorialSpots tutorial, DrawingActivity activity) : DrawingBaseTutorial(tutorial, activity)
{
    /// <summary>In seconds.</summary>
    public const float PeriodTime = 10;

    protected const int ComfortLine = 7;

    private const int ReminderLine = 9;

    private Coroutine? _tapToListenCoro;

    protected bool IsListenMode => Activity.GameMode == DrawingActivity.Mode.Listen;

    protected List<MonkeyScriptData> Script { get; private set; } = [];

    public override void Cleanup()
    {
        StopReminding();
        base.Cleanup();
    }

    protected override IEnumerator Await()
    {
        yield return base.Await();
        var script = MonkeyScriptData.LoadJSON(Assets.Common.Data.ArtClassMonkeyScript);
        yield return script.A;
        Script = script.B;
    }

    /// <summary>Does nothing where the title can be read.</summary>
    protected void StartReminding(bool monkeyIsThere)
    {
        if (IsListenMode)
            _tapToListenCoro = Tutorial.NewCoroutine(() => KeepReminding(monkeyIsThere));
    }

    protected void StopReminding() => _tapToListenCoro?.Delete();

    /// <summary>Stops the class for a line of the tutor, who has to be there already.</summary>
    protected IEnumerator Interject(int line)
    {
        Tutorial.EnableOverlay();
        SuspendActivity();
        yield return MonkeySpeaks(Script, line);
        ResumeActivity();
        Tutorial.DisableOverlay();
    }

    private IEnumerator KeepReminding(bool monkeyIsThere)
    {
        while (true)
        {
            yield return WaitUntil(Phase.BotAnnounced);
            var bot = Activity.CurrentPainter!.Bot;
            var patience = Tutorial.NewTimerf(PeriodTime);
            bot.OnClick += patience.Delete;
            while (!patience.IsDeleted && Activity.GameState == Phase.BotAnnounced)
                yield return null;
            bot.OnClick -= patience.Delete;
            patience.Delete();
            if (patience.TimedOut && Activity.GameState == Phase.BotAnnounced)
                yield return monkeyIsThere ? Interject(ReminderLine) : ComeAndRemind();
        }
    }

    private IEnumerator ComeAndRemind()
    {
        SuspendActivity();
        yield return PlayMonkeyTutorials(Script, [ReminderLine]);
        ResumeActivity();
    }
}
