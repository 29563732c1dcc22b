using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.Animations.World.Physicals.Actors.Player.StudentAnimController;
using Client.Areas.Transitions;
using Client.EditorWorldData;
using Client.Physicals;
using Client.Screens;
using Tech.Engine;

namespace Client.Areas.Triggers;

/// <summary>A doorway to another area. The player goes through by tapping it, not by walking into it.</summary>
public sealed class DoorwayTrigger : AreaTrigger
{
    private const float EnterAnimationSeconds = 1;

    private readonly RuntimeObjectTriggerDoorWay _data;

    public DoorwayTrigger(Scope scope, string name, RuntimeObjectTriggerDoorWay data) : base(scope, data)
    {
        _data = data;
        data.Trigger = this;
        // The record is static, so this reference would keep the whole area and its assets in memory.
        Deleted += _ =>
        {
            if (data.Trigger == this)
                data.Trigger = null;
        };
        DoorName = name;
        if (data is { DoorType: not DoorType.None, DoorTransform: not null })
            Door = new DoorPhysical(scope, data);
    }

    /// <summary>Raised whenever the player goes through any doorway.</summary>
    public static event Action? OnInteractWithDoor;

    public AreaNames TargetArea => _data.TargetArea;

    /// <summary>Not used at present.</summary>
    public string DoorName { get; }

    /// <summary>Whether the player cannot go through. Nothing locks a doorway at present.</summary>
    public bool DoorLocked { get; set; }

    public DoorPhysical? Door { get; }

    /// <summary>The point to which the player walks after arriving in the other area.</summary>
    public Vector3 ExitPoint { get; private set; }

    public override Vector3 InteractionPoint => _data.InteractionPoint;

    public override float InteractRange => 0;

    public override bool FaceToInteract => Door == null;

    private static Player Player => GameWorldRuntime.Player;

    private RuntimeObjectTriggerDoorWay? Target =>
        StaticAreaData.AreaData.GetValueOrDefault(TargetArea)?.TriggerMapping.GetValueOrDefault(_data.TargetTriggerName ?? "") as RuntimeObjectTriggerDoorWay;

    public static GeTransform MakeSpawnPoint(Vector3 point, RuntimeObjectTrigger target) => AreaManager.MakeSpawnPoint(point, target);

    public override void PreInteract(Actor actor)
    {
        base.PreInteract(actor);
        Player.SetPlayerOutlineActive(false);
        NewCoroutine(ShowOutlineUnlessLeaving);
    }

    public override void Interact(Actor actor)
    {
        if (ScreenManager.OwnsPopup() || DoorLocked || Target is not { } target)
        {
            EndInteraction();
            return;
        }

        Player.Controller.IsAboutToSwitchArea = true;
        if (Door != null)
        {
            GoThrough(target);
        }
        else
        {
            actor.PlayAnimation(StudentAnimControllerAnimations.EnterArea, crossfadeDuration: Actor.UsualCrossfadeSeconds);
            NewScheduleOncef(EnterAnimationSeconds, () => GoThrough(target));
        }

        base.Interact(actor);
        OnInteractWithDoor?.Invoke();
    }

    /// <summary>Makes the player step out of the doorway in the new area.</summary>
    public void OnActorEnteredArea(Area area)
    {
        AreaManager.Instance!.AreaEntered -= OnActorEnteredArea;
        Player.LookAt(ExitPoint, tween: false);
        if (Player.Controller.WalkToWorldPoint(ExitPoint, allowPartialPath: true) is { } walk)
            walk.Deleted += static _ => ShowOutline();
        else
            ShowOutline();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Door?.Instantiate(_data.DoorTransform!);
    }

    /// <summary>Shows the outline again if the player gives up the way to the door, or finds the door locked.</summary>
    private static IEnumerator ShowOutlineUnlessLeaving()
    {
        // The journey to the door starts only after the tap has been handled, and a player who is already there does not need one.
        yield return null;
        var controller = Player.Controller;
        while (controller.CurrentJourney != null || controller.HasInteractionTweenStarted)
            yield return null;
        if (!controller.IsAboutToSwitchArea)
            ShowOutline();
    }

    private static void ShowOutline()
    {
        if (GameWorldRuntime.PlayerOrNull is { IsDeleted: false, IsInstatiated: true } player)
            player.SetPlayerOutlineActive(true);
    }

    private void GoThrough(RuntimeObjectTriggerDoorWay target)
    {
        if (ScreenManager.CurrentIs<TransitionScreen>())
        {
            FinishInteraction(Player.Controller);
            return;
        }

        ExitPoint = target.ExitPoint;
        var areas = AreaManager.Instance!;
        areas.AreaEntered += OnActorEnteredArea;
        var change = AreaManager.EnterArea(TargetArea, MakeSpawnPoint(target.InteractionPoint, target), _data.Transition, _data.FadeColor, _data.FadeDuration);
        // A change that is refused or has no transition must not leave the player waiting at the door.
        var controller = Player.Controller;
        change.Deleted += _ =>
        {
            areas.AreaEntered -= OnActorEnteredArea;
            FinishInteraction(controller);
        };
    }

    private void FinishInteraction(PlayerController controller)
    {
        controller.IsAboutToSwitchArea = false;
        EndInteraction();
        // In the other area, the outline appears when the player has stepped out of the doorway.
        if (!AreaManager.CurrentAreaIs(TargetArea))
            ShowOutline();
    }
}
