using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities;
using Client.Activities.Common.UITutorial;
using Client.Areas.Triggers;
using Client.Dialogue;
using Client.EditorWorldData.RuntimeObjects;
using Client.InteractiveWorld;
using Client.Learning;
using Client.Physicals;
using Client.Screens;
using Client.Screens.Common;
using Client.Sequences.RewardCoinsOrItem;
using Client.Sequences.RewardCoinsOrItem.Physicals;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using static Client.Activities.Common.UITutorial.TutorialHand;
using ActivityType = Client.Assets.Screens.Common_.QuestLog.ActivityType;

namespace Client.Areas.Guidance;

/// <summary>Shows a child who hesitates in the world where to tap: an answer, a reward that lies about, the way to new clothes, or the trail.</summary>
public sealed class WorldGuide
{
    /// <summary>
    /// The time after which the hand shows how a dialogue goes on, or how to say yes to a question. It is short because a dialogue has many lines, and a
    /// child who can't read has nothing else to do meanwhile.
    /// </summary>
    private const float AnswerDelaySeconds = 2;

    /// <summary>
    /// The time after which the hand shows a way through the world. It is shorter than in games, because the child has often tapped in vain before.
    /// </summary>
    private const float IdleSeconds = 5;

    /// <summary>The time after which the hand shows what to tap at the end of the trail, where nothing else tells a child who has followed the stars.</summary>
    private const float ArrivalSeconds = 1;

    /// <summary>The distance from the trail's destination within which the player has arrived, in metres.</summary>
    private const float TrailsEndMetres = 1.2f;

    /// <summary>Within this distance, in metres, the hand points at the trail's destination even if that is off screen.</summary>
    private const float ArrivalDistance = 4;

    /// <summary>The distance from the edges of the canvas and from the controls at which a destination is in view, in canvas units.</summary>
    private const float ViewMargin = 60;

    /// <summary>The height of the middle of a friend or game above the ground, in metres.</summary>
    private const float MiddleMetres = 0.5f;

    /// <summary>The distance from the player's centre within which a hand seems to mean the player, in canvas units.</summary>
    private const float PlayerCanvasRadius = 110;

    /// <summary>The distance from the player's centre within which the middle of a reward overlaps the player on the screen, in canvas units.</summary>
    private const float RewardHidingRadius = 55;

    /// <summary>The distance from the fingertip to the other end of the hand, in canvas units.</summary>
    private const float HandLength = 150;

    /// <summary>The interval at which the guide checks whether the player can be sent somewhere again, in milliseconds.</summary>
    private const int ReadyCheckMs = 200;

    /// <summary>The distance behind a crumb within which a game seems to be what the hand means, in metres.</summary>
    private const float LauncherDepthMetres = 1;

    /// <summary>The number of taps at one place that lead the player nowhere after which the hand comes without the usual delay.</summary>
    private const int MostVainTaps = 3;

    /// <summary>The distance in metres within which taps that lead the player nowhere are counted together.</summary>
    private const float VainTapsMetres = 1;

    /// <summary>The greatest distance to a game of which a friend has just spoken, in metres. The trail leads on past those that are farther away.</summary>
    private const float PromisedGameMetres = 12;

    /// <summary>The distance from a game within which a tap on the ground seems to mean the game, in metres.</summary>
    private const float NearMissMetres = 1.5f;

    /// <summary>A walk that ends at least this much nearer to an offered game seems to follow the hand, in metres.</summary>
    private const float ApproachMetres = 1;

    /// <summary>The distance that takes a wandering child somewhere new, in metres.</summary>
    private const float ProgressMetres = 4;

    /// <summary>The greatest distance to a reward at which the hand points, in metres. It does not lead the child back across a garden for a coin.</summary>
    private const float RewardMetres = 8;

    /// <summary>A walk that ends within this distance of a reward counts as a walk to it, in metres.</summary>
    private const float RewardReachMetres = 1;

    private const float FaceRadiusMetres = 0.3f;

    /// <summary>How much a child misses the player's face when the hand hides it. See <see cref="TutorialHand.RateHidden"/>.</summary>
    private const int FaceRating = 2;

    /// <summary>How much a child misses something to tap when the hand hides it.</summary>
    private const int ThingRating = 1;

    private const float SidewaysStepMetres = 0.25f;
    private const int SidewaysSteps = 12;

    private static readonly Vector3 PlayerCentre = new(0, 0.6f, 0);

    private readonly Player _player;

    /// <summary>The hand that shows a way through the world.</summary>
    private readonly HesitationHand _hand;

    /// <summary>The games that the child has played, or has refused after the hand led to them.</summary>
    private readonly HashSet<RuntimeObjectActivityLauncher> _knownGames = [];

    /// <summary>The launchers in the current area at which the hand has pointed.</summary>
    private readonly HashSet<ActivityLauncherPhysical> _offeredGames = [];

    private readonly WardrobeOffer _wardrobeOffer;

    private Transient? _pointing;
    private Vector3 _vainTapsPlace;
    private int _vainTaps;

    /// <summary>The kind of game of which a friend has just spoken, until the child has reached it or turned to something else.</summary>
    private EngineActivityType? _promisedGame;

    private WorldGuide(Scope scope, Player player)
    {
        _player = player;
        _wardrobeOffer = new WardrobeOffer(player);
        _hand = scope.SetDependant(new HesitationHand(scope, isWaitingForChild: () => IsWaitingForChild, PointAtGoal)
        {
            Delay = () => IsAtTrailsEnd ? ArrivalSeconds : IdleSeconds,
            // Every useful tap makes the player walk or use something.
            IgnoresTaps = true,
        });
    }

    /// <summary>The object to tap to answer the open question or to continue the open dialogue, even if it is not visible; null if there is neither.</summary>
    private static SceneObject? Answer
    {
        get
        {
            if (YesNoPrompt.Current is { IsDeleted: false } prompt)
                return prompt.Layout.TickButton.SceneObject;
            if (DialogueManager.Instance?.Dialogue?.HUD is not { IsInstatiated: true } dialogue)
                return null;
            return dialogue.IsWaitingForTap ? dialogue.GoOnSign : dialogue.SuggestedResponse;
        }
    }

    private static bool IsInWorld => ScreenManager.Current is GameWorldRuntime && !GameManager.PlayerIsInActivity();

    /// <summary>Whether a screen covers the world to which the child will return, for example at the end of the play time.</summary>
    private static bool IsWorldCovered => ScreenManager.Current is not GameWorldRuntime && !GameManager.PlayerIsInActivity();

    /// <summary>Whether nothing goes on in the world until the child taps something.</summary>
    private bool IsWaitingForChild => IsInWorld && Answer == null && IsFree;

    private bool IsFree =>
        AreaManager.Instance?.Current != null && !AreaManager.InTransition && !_player.IsMoving && !IsPlaying && MayMove;

    /// <summary>
    /// Whether the player stands at the trail's destination and no crumb is on screen. After a game, the trail still leads there while its launcher loads, but
    /// the goal is then the way out.
    /// </summary>
    private bool IsAtTrailsEnd =>
        BreadCrumbs.Instance is { VisibleCrumbs.Count: 0 } trail && trail.InValidArea()
        && trail.CalculateDestination().Distance2D(_player.Position) < TrailsEndMetres
        && trail.FindGoal() is { } goal && IsNear(goal);

    /// <summary>Whether the hand is about to offer the game of which a friend has just spoken.</summary>
    private bool IsAboutToOfferGame => _pointing is { IsDeleted: false } && FindPromisedGame() != null;

    /// <summary>Whether the child may steer the player. A player who turns to something before using it still may.</summary>
    private bool MayMove => _player.Controller.IsFreeToMove || _player.Controller.HasInteractionTweenStarted;

    /// <summary>Whether the child has just tapped something that says its word, or uses something that ends by itself.</summary>
    private bool IsPlaying =>
        AreaManager.Instance?.Current?.InteractiveWorld is { IsInteracting: true } || _player.Controller.IsOccupied;

    /// <summary>Creates the guide of a player, which ends with a scope.</summary>
    public static void Create(Scope scope, Player player)
    {
        var guide = new WorldGuide(scope, player);
        var hand = guide._hand;
        ActivityManager.Instance!.ActivityPreStarted += activity =>
        {
            guide.Remember(activity.ActivityLauncher);
            guide._wardrobeOffer.Renew();
        };
        scope.SetDependant(new HesitationHand(scope, isWaitingForChild: () => IsInWorld && Answer is { ActiveInScene: true }, PointAtAnswer)
        {
            Delay = static () => AnswerDelaySeconds,
            IgnoresTaps = true,
        });
        hand.SetDependant(new WanderingHelp(hand, player, guide.GetsSomewhere));
        player.Controller.OnHoldToMoveStarted += hold =>
        {
            hand.Withdraw();
            hold.Deleted += _ => hand.Withdraw();
        };
        player.Controller.InteractionTappedAway += () =>
        {
            if (hand.IsPointing)
                guide.PointSoon();
        };
        player.Controller.TappedInVain += () =>
        {
            if (guide.CountVainTap() >= MostVainTaps)
                guide.PointSoon();
        };
        var dialogues = DialogueManager.Instance!;
        dialogues.OnDialogueFinished += OfferPromisedGame;
        // After the question for the parents, the child has forgotten what she was doing.
        GameManager.PlayTimeExtended += guide.PointSoon;
        var areas = AreaManager.Instance!;
        areas.OnTransitionCompleted += OfferWardrobe;
        scope.Deleted += _ =>
        {
            areas.OnTransitionCompleted -= OfferWardrobe;
            dialogues.OnDialogueFinished -= OfferPromisedGame;
            GameManager.PlayTimeExtended -= guide.PointSoon;
        };

        void OfferWardrobe(Area entered) => guide.LeadHome();

        void OfferPromisedGame(DialogueSequence dialogue)
        {
            guide._promisedGame = FindGameSpokenOf(dialogue);
            if (guide.FindPromisedGame() is not { } game)
            {
                guide._promisedGame = null;
                return;
            }

            guide.PointSoon();
            guide.HideTrailFor(game, isOffered: () => guide.IsAboutToOfferGame);
        }
    }

    /// <summary>Finds the kind of game of which a friend has spoken. Some friends show its picture among the answers, and others only mention it.</summary>
    private static EngineActivityType? FindGameSpokenOf(DialogueSequence dialogue)
    {
        foreach (var response in dialogue.Entries.SelectMany(static entry => entry.Responses ?? []))
        {
            if (response.IconResponse is ActivityType picture && Enum.TryParse<EngineActivityType>(picture.ToString(), out var game))
                return game;
        }

        var story = StoryThreads.Instance.StartActivityZindleTest;
        if (dialogue == story.TalkingToTunnick)
            return EngineActivityType.Battle;
        if (dialogue == story.TalkingToBolto)
            return EngineActivityType.RobotTalk;
        return dialogue == story.TalkingToCorra ? EngineActivityType.Drawing : null;
    }

    /// <summary>Whether the child is busy or has come closer to something new. In a room without a trail, no walk is long enough for that.</summary>
    /// <param name="metres">The distance that the player has covered.</param>
    private bool GetsSomewhere(float metres) =>
        !IsInWorld || Answer != null || AreaManager.InTransition || IsPlaying || !MayMove
        || (metres > ProgressMetres && BreadCrumbs.Instance!.InValidArea());

    private static Transient PointAtAnswer(TutorialHand hand)
    {
        // From below, the hand would hide the button that repeats the line of a dialogue.
        var isDialogue = YesNoPrompt.Current is not { IsDeleted: false };
        return hand.TapInTurn([Answer!], isFromAbove: isDialogue);
    }

    /// <summary>Counts a tap that has led nowhere, and returns how many there were at this place.</summary>
    private int CountVainTap()
    {
        if (Vector3.Distance(_vainTapsPlace, _player.Position) > VainTapsMetres)
            _vainTaps = 0;
        _vainTapsPlace = _player.Position;
        return ++_vainTaps;
    }

    private Transient PointAt(TutorialHand hand, Interactable target)
    {
        // A friend who walks about stops, as after a tap. Otherwise the child would tap where the hand has pointed before, and miss.
        if (target is Actor friend)
            friend.PreInteract(_player);
        SetHiding(hand, target);
        var gesture = hand.Gesture(GestureType.Tapping, target);
        hand.LeadTapsTo(target.Position, gesture, target);
        return gesture;
    }

    /// <summary>Points at a coin or present, even if it lies outside the screen. A tap walks up to it, which is how a coin is collected.</summary>
    private Transient PointAt(TutorialHand hand, ThrownReward reward)
    {
        SetHiding(hand, reward);
        var gesture = IsSeenAtPlayer(reward.Middle, RewardHidingRadius)
            ? hand.Gesture(GestureType.Tapping, () => reward.IsInstatiated ? FindPlaceBesidePlayer(reward.Middle) : null)
            : hand.Gesture(GestureType.Tapping, reward);
        hand.LeadTapsTo(reward.Position, gesture, reward);
        // A coin is collected on the way, and never becomes what the player has chosen.
        HideTrailFor(reward, isOffered: () => !gesture.IsDeleted || IsWalkingTo(reward));
        return gesture;
    }

    /// <summary>Lets a hand avoid the player's face and, if possible, everything that the child could tap instead of the target.</summary>
    private void SetHiding(TutorialHand hand, Interactable? target = null)
    {
        hand.RateHidden = Rate;

        int Rate(Vector2 place, float radius)
        {
            if (IsAtFace(place, radius))
                return FaceRating;
            var screenPoint = GameCanvas.CanvasToScreen(GameCanvas.Canvas.Transform.PointToWorld(new Vector3(place, 0)));
            var touched = _player.Controller.GetRaycastResultAtMousePos(screenPoint).Physical;
            return (touched is Interactable && touched != target) || IsOnToy(screenPoint, touched) ? ThingRating : 0;
        }

        // A toy that belongs to the target or lies behind it is not covered by a hand on the target.
        bool IsOnToy(Vector2 screenPoint, Physical? touched)
        {
            if (SceneryToy.Find(screenPoint) is not { } toy)
                return false;
            if (target == null || touched != target)
                return true;
            return !target.SceneObject.GetBelow<SceneryToy>().Contains(toy)
                && SceneryToy.IsBefore(screenPoint, Vector3.Distance(GameCamera.VirtualCameraRender.Transform.Position, target.Position));
        }
    }

    /// <summary>Whether the player's face is seen within a distance of a point of the canvas, in canvas units.</summary>
    private bool IsAtFace(Vector2 place, float distance)
    {
        var face = _player.Position + GameCamera.FocusOffset;
        var middle = GameCanvas.WorldToCanvas(face);
        var radius = Vector2.Distance(middle, GameCanvas.WorldToCanvas(face + Vector3.UnitY * FaceRadiusMetres));
        return Vector2.Distance(middle, place) < radius + distance;
    }

    /// <summary>Whether the child follows a hand that points at a game, but has missed the game itself.</summary>
    private bool IsApproaching(ActivityLauncherPhysical game)
    {
        var controller = _player.Controller;
        if (!_player.IsMoving || controller.Chosen != null)
            return false;
        var goal = controller.CurrentJourney?.Destination ?? controller.Agent.Destination;
        return goal.Distance2D(game.Position) < NearMissMetres || IsNearer(game, goal, _player.Position);
    }

    private static bool IsNearer(ActivityLauncherPhysical game, Vector3 place, Vector3 than) =>
        Vector3.Distance(game.Position, place) < Vector3.Distance(game.Position, than) - ApproachMetres;

    private bool IsWalkingTo(ThrownReward reward) =>
        reward.IsInstatiated && _player.IsMoving
        && (_player.Controller.CurrentJourney?.Destination ?? _player.Controller.Agent.Destination).Distance2D(reward.Position) < RewardReachMetres;

    /// <summary>Points at a crumb until it leaves the screen or comes too close to the player, because the camera may still be moving.</summary>
    private Transient PointAt(TutorialHand hand, BreadCrumbs.Crumb crumb)
    {
        // All crumbs may be that close.
        var mayBeAtPlayer = IsSeenAtPlayer(crumb.Position);
        SetHiding(hand);
        var gesture = hand.Gesture(GestureType.Tapping, () => IsWorthPointing() ? crumb.Physical?.Middle ?? crumb.Position : null);
        hand.LeadTapsToTrail(crumb.Position, gesture, exceptOnLaunchers: true);
        return gesture;

        bool IsWorthPointing() => BreadCrumbs.Instance!.VisibleCrumbs.Contains(crumb) && (mayBeAtPlayer || !IsSeenAtPlayer(crumb.Position));
    }

    /// <summary>Whether the child sees a crumb. A hand at one behind a classmate's head would seem to mean the classmate.</summary>
    private static bool IsInSight(BreadCrumbs.Crumb crumb) =>
        crumb.Physical is { } shown && GameCamera.VirtualCameraRender.HasClearViewOf(shown.Middle, shown.SceneObject)
        && !GameCamera.IsBehindClassmate(shown.Middle);

    /// <summary>Whether the child sees a crumb, and nothing else that a hand pointing at it could mean or cover.</summary>
    private static bool IsClear(BreadCrumbs.Crumb crumb)
    {
        // Close to an edge the hand comes from another side, and then lies on things beside the trail.
        var place = Vector2.Abs(GameCanvas.WorldToCanvas(crumb.Position));
        if (place.X > GameCanvas.CanvasWidth / 2 - HandLength || place.Y > GameCanvas.CanvasHeight / 2 - HandLength || !IsInSight(crumb))
            return false;
        var middle = crumb.Physical!.Middle;
        var eye = GameCamera.VirtualCameraRender.Transform.Position;
        var sight = new Ray(eye, Vector3.Normalize(middle - eye));
        var range = Vector3.Distance(eye, middle) + LauncherDepthMetres;
        return !Scope.RaycastAll(sight, range, Layers.INTERACT.ToMask())
            .Exists(static hit => hit.Physical is Actor or DynamicInteractable or ActivityLauncherPhysical);
    }

    /// <summary>
    /// Shows the hand as soon as the player can be sent somewhere: after a tap that only made the player get up, because the child meant what the hand
    /// pointed at, after several taps that led nowhere, after a talk about a game and a walk that ended short of that game, when the play time has been
    /// extended, and when a child who should go home to buy clothes has left another house or tapped something else.
    /// </summary>
    private void PointSoon()
    {
        _pointing?.Delete();
        _pointing = _hand.NewCoroutine(PointWhenReady);
    }

    /// <summary>
    /// Calls the hand until it appears, because a screen can cover the world before that. Gives up when the child has found something to do meanwhile.
    /// </summary>
    private IEnumerator PointWhenReady()
    {
        var start = _player.Position;
        while (true)
        {
            yield return ReadyCheckMs;
            // A child who walks on and on elsewhere needs the trail.
            if (Vector3.Distance(start, _player.Position) > ProgressMetres)
                _wardrobeOffer.NoteRefusal();
            if (GameManager.PlayerIsInActivity() || AreaManager.InTransition || HasGoneElsewhere(start))
            {
                _promisedGame = null;
                yield break;
            }

            if (!VelmontInput.GetMouseButton(0) && IsWaitingForChild && _player.Controller.IsPlayingDefaultAnimation())
                _hand.PointNow();
        }
    }

    private bool HasGoneElsewhere(Vector3 start) =>
        Vector3.Distance(start, _player.Position) > ProgressMetres
        && !(FindPromisedGame() is { } promised && IsNearer(promised, _player.Position, start))
        && (_promisedGame != null || _wardrobeOffer.FindDoor() == null);

    private Transient? PointAtGoal(TutorialHand hand)
    {
        var gesture = ShowWay(hand);
        if (gesture != null)
            _pointing?.Delete();
        return gesture;
    }

    private Transient? ShowWay(TutorialHand hand)
    {
        if (FindNearestReward() is { } reward)
            return PointAt(hand, reward);
        if (FindPromisedGame() is { } promised)
        {
            var offer = PointAtGame(hand, promised);
            offer.Deleted += _ =>
            {
                if (IsWorldCovered || IsApproaching(promised))
                    PointSoon();
                else
                    _promisedGame = null;
            };
            return offer;
        }

        _wardrobeOffer.NoteRefusal();
        if (_wardrobeOffer.FindDoor() is { } home)
            return PointAtHome(hand, home);

        var trail = BreadCrumbs.Instance!;
        var goal = trail.FindGoal();
        if (!trail.InValidArea())
        {
            if (FindGameOfRoom(goal) is { } game)
                return PointAtGame(hand, game);
            // The child already knows all games that this room could offer, so the hand shows the way out.
            if (goal is ActivityLauncherPhysical)
                goal = AreaManager.Instance!.Current!.FindNearestDoorway(AreaNames.World, _player.Position) ?? goal;
        }

        var crumbs = trail.VisibleCrumbs;
        if (goal != null && (!trail.InValidArea() || IsInView(goal) || IsNear(goal)))
            return PointAt(hand, goal);
        if (crumbs.Any(static crumb => crumb.Physical != null))
            return PointAt(hand, ChooseCrumb(crumbs));
        // Students may stand on all stars that would be on screen. Otherwise, the stars are about to appear.
        var areAllLeftOut = crumbs.Count > 0 && crumbs.All(static crumb => crumb.IsLeftOut);
        return areAllLeftOut && goal != null ? PointAt(hand, goal) : null;
    }

    private bool IsNear(Interactable goal) => Vector3.Distance(goal.Position, _player.Position) < ArrivalDistance;

    /// <summary>Whether the child sees a destination. One tap then leads her there, and she need not wait for the hand again at the trail's end.</summary>
    private bool IsInView(Interactable goal)
    {
        if (!GameCanvas.IsOnCanvas(goal.Position, ViewMargin) || CommonUI.HasControlNear(GameCanvas.WorldToCanvas(goal.Position), ViewMargin))
            return false;
        // A door belongs to its house, which would seem to hide it.
        var middle = goal.Position + Vector3.UnitY * MiddleMetres;
        return goal is DoorwayTrigger || GameCamera.VirtualCameraRender.HasClearViewOf(middle, goal.SceneObject, _player.SceneObject);
    }

    /// <summary>Finds a game that a room without a trail offers before its door, unless a friend there has something to say.</summary>
    private ActivityLauncherPhysical? FindGameOfRoom(Interactable? goal) => goal switch
    {
        ActivityLauncherPhysical game when !_knownGames.Contains(game.ActivityLauncherRuntimeObject) => game,
        ActivityLauncherPhysical or DoorwayTrigger => FindUnknownGames().FirstOrDefault(),
        _ => null,
    };

    private Transient PointAtGame(TutorialHand hand, ActivityLauncherPhysical game)
    {
        if (_offeredGames.Add(game))
        {
            game.OnInteract += _ => Remember(game);
            game.Deleted += _ => _offeredGames.Remove(game);
        }

        return PointInsteadOfTrail(hand, game);
    }

    private Transient PointAtHome(TutorialHand hand, DoorwayTrigger door)
    {
        _wardrobeOffer.NoteShown();
        var gesture = PointInsteadOfTrail(hand, door);
        // Whatever the child taps instead, the hand comes back without the trail in between, unless she refuses to go home.
        gesture.Deleted += _ =>
        {
            if (!GameManager.PlayerIsInActivity())
                LeadHome();
        };
        return gesture;
    }

    /// <summary>
    /// Points at the child's house as soon as possible, if she should go there. The trail stays hidden until then, because it would lead her elsewhere.
    /// </summary>
    private void LeadHome()
    {
        _wardrobeOffer.NoteRefusal();
        if (_wardrobeOffer.FindDoor() is not { } home)
            return;
        PointSoon();
        HideTrailFor(home, isOffered: () => _pointing is { IsDeleted: false } && _wardrobeOffer.FindDoor() != null);
    }

    private Transient PointInsteadOfTrail(TutorialHand hand, Interactable target)
    {
        var gesture = PointAt(hand, target);
        HideTrailFor(target, isOffered: () => !gesture.IsDeleted || IsAboutToOfferGame);
        return gesture;
    }

    /// <summary>Hides the trail, which leads elsewhere, while something is offered to the child, and until the player has reached it.</summary>
    private void HideTrailFor(Interactable target, Func<bool> isOffered)
    {
        var offer = new Sentry(() => !isOffered() && !_player.Controller.IsHeadingFor(target));
        BreadCrumbs.Instance!.VisibleBlockers.Add(_player.SetDependant(offer));
    }

    /// <summary>Finds the game of which a friend has just spoken, if it is near. The hand offers it before the trail leads on.</summary>
    private ActivityLauncherPhysical? FindPromisedGame() => _promisedGame == null
        ? null
        : FindUnknownGames()
            .Where(game => game.ActivityConfig.Type == _promisedGame && Vector3.Distance(game.Position, _player.Position) < PromisedGameMetres)
            .MinBy(game => Vector3.Distance(game.Position, _player.Position));

    /// <summary>
    /// Finds the games with the child's own words in the current area. A room without a trail offers the first before its door, so that a new child, who
    /// has many talks and long ways before her, plays early.
    /// </summary>
    private IEnumerable<ActivityLauncherPhysical> FindUnknownGames() => AreaManager.Instance?.Current?.ActivityLauncherManager.Launchers.Where(launcher =>
        launcher is { IsInstatiated: true, ActivityConfig.IsSupported: true, ActivityLauncherRuntimeObject.ActivityLauncherType: ActivityLauncherType.Dynamic }
        && !_knownGames.Contains(launcher.ActivityLauncherRuntimeObject)) ?? [];

    private void Remember(ActivityLauncherPhysical? game)
    {
        if (game != null)
            _knownGames.Add(game.ActivityLauncherRuntimeObject);
    }

    /// <summary>Finds the nearest reward around the player that does not overlap her on the screen, or the nearest one if all do.</summary>
    private ThrownReward? FindNearestReward() => RewardCoinsOrItemSequence.RewardObjects.OfType<ThrownReward>()
        .Where(reward => Vector3.Distance(reward.Position, _player.Position) < RewardMetres)
        .MinBy(reward => (IsSeenAtPlayer(reward.Middle, RewardHidingRadius), Vector3.Distance(reward.Position, _player.Position)));

    /// <summary>Whether a point is seen so close to the player that a hand there would seem to mean her. It may also lie in front of her.</summary>
    private bool IsSeenAtPlayer(Vector3 position, float radius = PlayerCanvasRadius) =>
        Vector2.Distance(GameCanvas.WorldToCanvas(position), GameCanvas.WorldToCanvas(_player.Position + PlayerCentre)) <= radius;

    /// <summary>
    /// Moves the place of a hidden reward to the nearer side of the player until it is visible. At the place itself, the hand would point at the player's face.
    /// </summary>
    private Vector3 FindPlaceBesidePlayer(Vector3 hidden)
    {
        var right = GameCamera.GetMainCamera().Transform.Right;
        var isOnTheLeft = GameCanvas.WorldToCanvas(hidden).X < GameCanvas.WorldToCanvas(_player.Position).X;
        var aside = isOnTheLeft ? -right : right;
        var place = hidden;
        for (var step = 0; step < SidewaysSteps && IsSeenAtPlayer(place, RewardHidingRadius); step++)
            place += aside * SidewaysStepMetres;
        return place;
    }

    /// <summary>
    /// Chooses the farthest clear crumb, so that few taps lead a long way. If none is clear, it chooses one that does not overlap the player on the
    /// screen, if possible one in sight, and if possible in the farther half of the trail.
    /// </summary>
    /// <param name="crumbs">The crumbs on screen, of which at least one is displayed.</param>
    private BreadCrumbs.Crumb ChooseCrumb(IReadOnlyList<BreadCrumbs.Crumb> crumbs)
    {
        var middle = crumbs.Count / 2;
        // Some crumbs are left out.
        var displayed = crumbs.Where(static crumb => crumb.Physical != null).ToList();
        var candidates = displayed.FindAll(crumb => !IsSeenAtPlayer(crumb.Position));
        if (candidates.FindLast(IsClear) is { } clear)
            return clear;
        var inSight = candidates.FindAll(IsInSight);
        if (inSight.Count > 0)
            candidates = inSight;
        return candidates.Find(crumb => crumb.Number <= crumbs[middle].Number) ?? candidates.LastOrDefault(displayed[^1]);
    }
}
