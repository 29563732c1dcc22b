using System;
using System.Numerics;
using Client.Areas;
using Client.Areas.Guidance;
using Client.Physicals;
using Client.Screens;
using Client.Screens.Common;
using Tech.General;

namespace Client.UIs.DebugMenu;

/// <summary>The default AI mode: walks the child along the guidance trail, and leaves prompts and dialogues to a person.</summary>
public sealed class GWFollowBreadcrumbs : AutoAIMode
{
    /// <summary>The time of walking after which the child gets a new tap anyway.</summary>
    private const float TapAgainSeconds = 25;

    private readonly FrameCountdown _timeBeforeForceInput = new(0);

    /// <summary>A switch on the automation page, which has no effect.</summary>
    public static bool SkipWorldNavigation { get; set; }

    private static PlayerController Controller => GameWorldRuntime.Player.Controller;

    protected override void WorldAutomate()
    {
        activityManagement.DestroyCurrentActivity();
        if (YesNoPrompt.Current == null && !GameManager.PlayerIsInDialogue())
            Navigate();
    }

    private static Vector3? ChooseTarget(BreadCrumbs trail)
    {
        var crumbs = trail.VisibleCrumbs;
        if (crumbs.Count > 0)
        {
            var towardsFarEnd = 1 - Rand.NextFloat() * Rand.NextFloat();
            return crumbs[(int)MathF.Round(towardsFarEnd * (crumbs.Count - 1))].Position;
        }

        var area = AreaManager.Instance!.Current!;
        if (area.AreaName == AreaNames.Bedroom)
            return area.GetDoorwayToArea(AreaNames.World)?.Position;
        if (trail.IsRebuildPending)
            return null;

        // A room without a game or friend has no destination, so the child would never leave it.
        var exit = trail.HasGoal || BreadCrumbs.IsTrailArea(area.AreaName) ? null : area.GetDoorwayToArea(AreaNames.World);
        var destination = exit?.Position ?? trail.CalculateDestination();
        var camera = GameCamera.GetMainCamera();
        return camera.PixelArea.Contains(camera.WorldToScreen(destination).AsVector2()) ? destination : Controller.Position;
    }

    private void Navigate()
    {
        // The world screen is also on top while it loads and between two areas.
        if (AreaManager.InTransition || AreaManager.Instance?.Current == null || BreadCrumbs.Instance is not { IsDeleted: false } trail)
            return;
        if (Controller.IsMoving)
        {
            if (_timeBeforeForceInput.Step() > 0)
                return;
            _timeBeforeForceInput.Seconds = TapAgainSeconds;
        }

        if (ChooseTarget(trail) is { } target)
            auto.TapOrHoldOnPosition(target, ratio: 1);
    }
}
