using System;
using System.Collections.Generic;
using System.Numerics;
using Client.Activities.Songs.Shows.Documents;
using Client.Physicals;
using GameEngine;
using Tech.General;
using static Client.Activities.Songs.Shows.Hello.HelloShowConst;
using Moves = Client.Animations.Activities.Songs.Hello.Physicals.MainKidAnimation.MainKidContainerController.MainKidContainerControllerAnimations;
using SongsData = Client.Activities.Songs.Legacy.Data.Data;
using States = Client.Animations.World.Physicals.Actors.Player.StudentHelloSongAnimController.StudentHelloSongAnimControllerAnimations;

namespace Client.Activities.Songs.Shows.Hello;

/// <summary>The classmate who stands before the houses of the Hello show and answers, with a fitting animation and props.</summary>
/// <remarks>Its animations are made for the left side of the stage; on the right side its container is mirrored.</remarks>
public sealed partial class MainKid
{
    public const string AnimationNamePrefix = "Hello_Main_Response_";

    private const float QuickFadeSeconds = 0.1f;

    private static readonly Animation[] EnterAnimations = [Moves.MainKidEnter1, Moves.MainKidEnter2, Moves.MainKidEnter3, Moves.MainKidEnter4];
    private static readonly BuildingSide[] SideByEnteredDoorIndex = [BuildingSide.A, BuildingSide.A, BuildingSide.B, BuildingSide.B];
    private static readonly Vector3 Mirrored = new(-1, 1, 1);

    private static MainKid? _instance;

    private readonly SceneObject _mainKidContainer;
    private readonly Animator _animator;
    private readonly List<(string Type, string Value)> _responseList = [];
    private StudentNamed? _kid;
    private BuildingSide _currentSide;

    private MainKid(SceneObject container, Animator animator)
    {
        _mainKidContainer = container;
        _animator = animator;
    }

    /// <summary>The classmate on stage, if any. Not used at present.</summary>
    public static StudentNamed? Current => _instance?._kid;

    public static BuildingSide CurrentSide => Instance._currentSide;

    public static BuildingSide ExitSide => CurrentSide;

    /// <summary>The topic of the next answer.</summary>
    public static ParameterType CurrentParamType =>
        (Instance._responseList is [var next, ..] ? DocumentJson.ParseName<ParameterType>(next.Type) : null) ?? ParameterType.Name;

    private static MainKid Instance => _instance ?? throw new InvalidOperationException("MainKid.Prepare() has not been called.");

    private StudentNamed Kid => _kid ?? throw new InvalidOperationException("Kid is unassigned, please check!");

    private bool IsOnSideB => _currentSide == BuildingSide.B;

    /// <param name="container">The animated object that carries the classmate across the stage.</param>
    /// <param name="animator">The animator of the container.</param>
    public static void Prepare(SceneObject container, Animator animator) => _instance = new MainKid(container, animator);

    public static void Cleanup() => _instance = null;

    /// <summary>Brings a classmate out of a door, to the side of the stage that the door belongs to.</summary>
    public static void Enter(StudentNamed kid, int doorIndex)
    {
        var main = Instance;
        main._currentSide = SideByEnteredDoorIndex[doorIndex];
        main._kid = kid;
        kid.SetParentAndReset(main._mainKidContainer);
        AnimationUtility.Play(main._animator, EnterAnimations[doorIndex]);
        kid.FadeTo(States.HelloMainEnter);
        SetFlip(main.IsOnSideB);
    }

    /// <param name="completion">Gets the classmate when it has left the stage.</param>
    public static void Exit(Action<StudentNamed> completion)
    {
        var main = Instance;
        var kid = main.Kid;
        var move = main.IsOnSideB ? Moves.MainKidExit2B : Moves.MainKidExit1A;
        AnimationUtility.Play(main._animator, move);
        kid.FadeTo(States.HelloMainExit);
        kid.NewScheduleOnce(AnimationUtility.GetAnimationLength(main._animator, move.Name), () =>
        {
            completion(kid);
            main._kid = null;
        });
    }

    /// <summary>Moves the classmate to the other side of the stage.</summary>
    public static void Turn()
    {
        var main = Instance;
        main.Kid.PlayAnimation(States.HelloMainBtoA, crossfadeDuration: QuickFadeSeconds);
        AnimationUtility.Play(main._animator, main.IsOnSideB ? Moves.MainKidSwapBtoA : Moves.MainKidSwapAtoB);
        main._currentSide = main.IsOnSideB ? BuildingSide.A : BuildingSide.B;
    }

    /// <summary>Lets the classmate listen, with a hand behind the ear, while the window kids ask.</summary>
    /// <param name="key">The key of the animation event; ignored.</param>
    public static void LookAtMe(string key) => Instance.Kid.PlayAnimation(States.HelloMainLookatme, crossfadeDuration: QuickFadeSeconds);

    /// <summary>Mirrors the classmate or removes the mirroring, and adapts its prop to the side that it is about to turn to.</summary>
    public static void SetFlip(bool flip)
    {
        var main = Instance;
        var container = main._mainKidContainer.Transform;
        var width = MathF.Abs(container.LocalScale.X);
        container.LocalScale = container.LocalScale with { X = flip ? -width : width };
        if (main._currentProp is { } prop && prop.SceneObject.Exists())
            prop.LocalScale = main.IsOnSideB ? Vector3.One : Mirrored;
    }

    public static void ClearAnswers() => Instance._responseList.Clear();

    /// <summary>Queues an answer. The name always comes first.</summary>
    /// <param name="value">The number of the item in the song's list for the parameter, from 1.</param>
    public static void AddAnswer(string song, string param, int value)
    {
        var item = SongsData.Parameters![song][param][value - 1];
        var answers = Instance._responseList;
        answers.Insert(param == nameof(ParameterType.Name) ? 0 : answers.Count, (StringUtility.Capitalize(param)!, StringUtility.Capitalize(item)!));
    }

    /// <summary>Performs the next answer, with its animation and its props.</summary>
    public static void CreatePropAndPerform()
    {
        var main = Instance;
        var kid = main.Kid;
        AnimationUtility.Play(main._animator, main.IsOnSideB ? Moves.MainKidBAnswer : Moves.MainKidAAnswer);
        if (main._responseList is not [var (type, value), ..])
        {
            kid.FadeTo(States.HelloMainResponseName);
            return;
        }

        main._responseList.RemoveAt(0);
        kid.FadeTo(ResponseFor(type, value));
        main.HandOutProps(type, value);
    }

    private static Animation ResponseFor(string type, string value) => type switch
    {
        nameof(ParameterType.Age) => States.HelloMainResponseAge,
        nameof(ParameterType.Emotion) or nameof(ParameterType.Action) or nameof(ParameterType.Action2) or nameof(ParameterType.Description) =>
            new Animation(AnimationNamePrefix + value),
        _ => States.HelloMainResponseName,
    };
}
