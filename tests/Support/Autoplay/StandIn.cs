using System.Linq;
using System.Numerics;
using Client;
using Client.Activities;
using Client.Activities.Songs;
using Client.Activities.Songs.Selection;
using Client.Areas;
using Client.Areas.Guidance;
using Client.Dialogue;
using Client.Screens;
using Client.Screens.Common;
using Client.Screens.Fitting;
using Client.Screens.GenderSelect;
using Client.Screens.MiniReport;
using Client.Screens.SetupFlow;
using Client.Stories;
using Client.UIs.DebugMenu;
using GameEngine;
using Tech.Engine;
using Tech.General;

namespace Tests.Support;

/// <summary>Does, by real taps, the few things that the automatic players leave to a person.</summary>
/// <remarks>It never answers the questions of a game and never frees a child that is stuck, or it would hide the faults that the runs look for.</remarks>
internal sealed class StandIn
{
    private const double SecondsBetweenTaps = 1;

    /// <summary>The real pointer rests here, so that it hovers over nothing.</summary>
    private static readonly Vector2 OffScreen = new(-100, -100);

    private double _nextTapTime;
    private bool _hasPraisedLast = true;

    public static void MovePointerAside() => InputFeed.Move(OffScreen);

    /// <summary>Call it before each frame. A tap arrives over the next few frames.</summary>
    public void Step()
    {
        if (Clock.Real < _nextTapTime)
            return;
        _nextTapTime = Clock.Real + SecondsBetweenTaps;
        if (ChooseButton() is not { } button)
            return;
        InputFeed.Tap(PointerDriver.PlaceOf(button));
        InputFeed.Pause();
        MovePointerAside();
    }

    /// <summary>Returns the front-most active object on the game canvas with the first name, or else with the next one, and so on.</summary>
    private static SceneObject? Find(params string[] names)
    {
        var active = GameCanvas.Canvas.SceneObject.GetBelow<UiRect>()
            .Select(static rect => rect.SceneObject)
            .Where(static candidate => candidate.ActiveInScene && candidate.Get<UiButton>() is not { Interactable: false })
            .ToList();
        return names.Select(name => active.FindLast(candidate => candidate.Name == name)).FirstOrDefault(static found => found != null);
    }

    private static SongSelection? FindSongSelection() =>
        GlobalScope.Instance!.GetDependants().OfType<SongSelection>().FirstOrDefault(static songs => songs is { IsInstatiated: true, IsDeleted: false });

    /// <summary>The first family of songs, then its first song, then the play button.</summary>
    private static SceneObject? ChooseSong(SongSelection songs)
    {
        if (Find("PlayButton") is { } play)
            return play;
        var parts = songs.GetDependants();
        var cards = parts.OfType<SongSelectionVariationCard>().Concat<Physical>(parts.OfType<SongSelectionCard>());
        return cards.FirstOrDefault(static card => card is { IsInstatiated: true, IsDeleted: false, IsActive: true })?.SceneObject;
    }

    /// <summary>The friend who continues the story, if the child is near. The world player only walks up to friends.</summary>
    private static SceneObject? FindFriendOfStory()
    {
        const float NearMetres = 4;
        if (ScreenManager.Current is not GameWorldRuntime || AreaManager.Instance?.Current is not { } area)
            return null;
        var friend = area.NPCManager.NPCs.Values.FirstOrDefault(static npc => StoryThread.GetStoryDialogueForActor(npc.Actor.ActorName) != null)?.Actor;
        return friend is { IsInstatiated: true } && friend.Position.Distance2D(GameState.Child.Position) < NearMetres ? friend.SceneObject : null;
    }

    /// <summary>The game at the end of the trail, if the child is near. The world player taps only the ground there, and rarely hits the game itself.</summary>
    private static SceneObject? FindGameOfTrail()
    {
        const float NearMetres = 2.5f;
        const float BesideMetres = 1.5f;
        var isFollowingTrail = ScreenManager.Current is GameWorldRuntime && Automation.Instance?.AIManager.AI is GWFollowBreadcrumbs;
        if (!isFollowingTrail || BreadCrumbs.Instance is not { IsDeleted: false, VisibleCrumbs.Count: 0 } trail)
            return null;
        var end = trail.CalculateDestination();
        if (end.Distance2D(GameState.Child.Position) > NearMetres)
            return null;
        return AreaManager.Instance?.Current?.ActivityLauncherManager.Launchers
            .Find(game => game.IsInstatiated && game.Position.Distance2D(end) < BesideMetres)?.SceneObject;
    }

    private SceneObject? ChooseButton()
    {
        if (ScreenManager.Current is SetupFlow)
            return Find("NoButton", "ContinueButton", "Button");
        if (ScreenManager.Current is GenderSelectScreen)
            return Find("ButtonOkay");
        if (ScreenManager.Current is MiniReportScreen)
            return Find("ContinueLearningButton");

        // A stray tap of the world player can open the wardrobe, and no player closes it.
        if (ScreenManager.Current is FittingScreen wardrobe)
            return wardrobe.Interface?.Layout?.ExitButton.SceneObject;
        if (DialogueManager.Instance?.Dialogue?.HUD is { } dialogue)
            return Find(dialogue.IsWaitingForTap ? "GoOn" : "Response1");
        if (ActivityManager.Instance?.Current?.MainLoop is SongsActivity && FindSongSelection() is { } songs)
            return ChooseSong(songs);

        // Inside an activity, yes/no prompts are the tutor's, and the player answers them.
        if (ActivityManager.Instance?.Current != null)
            return GiveVerdict();
        return YesNoPrompt.Current != null ? Find("TickButton", "CrossButton") : FindFriendOfStory() ?? FindGameOfTrail();
    }

    /// <summary>After a wrong spoken answer the grown-up says "try again" and "well done" in turn.</summary>
    private SceneObject? GiveVerdict()
    {
        var button = Find(_hasPraisedLast ? "TryAgain" : "DidWell");
        if (button != null)
            _hasPraisedLast = !_hasPraisedLast;
        return button;
    }
}
