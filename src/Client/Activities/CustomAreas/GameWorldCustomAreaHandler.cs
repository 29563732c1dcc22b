/*
 * Moves the player's avatar between the world and an activity's area. The handler keeps no state
 * of its own: SendPlayerToCustomArea stores the way back in the activity, and
 * SendPlayerBackToOriginalArea reads it from there, so a first, non-restarted run has to come
 * before the return. Both warp the avatar if the wanted area is already the current one, and
 * otherwise yield an area change.
 */
using System.Collections;
using Client.Areas;
using Client.Areas.Transitions;
using Client.Entities.ActivityLauncher;
using Client.Physicals;
using Client.Screens;
using Tech.Engine;

namespace Client.Activities.CustomAreas;

/// <summary>Takes the player's avatar to the area of an activity, and afterwards back to where it stood.</summary>
public sealed class GameWorldCustomAreaHandler : ICustomAreaHandler
{
    private static Player Player => GameWorldRuntime.Player;

    public IEnumerator SendPlayerToCustomArea(ICustomAreaActivity activityMainLoop, ActivitySequence activitySequence, bool restartedActivity)
    {
        // On a restart the avatar has already left its original place, so storing the position
        // again would lose the way back.
        if (!restartedActivity)
        {
            activityMainLoop.OriginalAreaName = AreaManager.Instance!.Current!.AreaName;
            // A transform that the launcher's sequence already holds takes precedence. The
            // avatar's present position counts only if a link of that chain is null.
            activityMainLoop.OriginalPlayerTransform =
                activitySequence.ActivityLauncher?.Sequence?.OriginalPlayerTransform ?? new GeTransform(Player.Position, Player.Rotation);
        }

        if (activityMainLoop.PlayerStatic)
            Player.Controller.SetAsStatic();
        if (AreaManager.CurrentAreaIs(activityMainLoop.SelectedAreaName))
        {
            Player.Controller.Warp(activityMainLoop.SelectedAreaDetail.Player);
            yield break;
        }

        // A restart has a transition of its own, which stays until the next run can begin.
        yield return activityMainLoop.EnterSelectedArea(restartedActivity ? TransitionType.None : TransitionType.CircleFade);
    }

    public IEnumerator SendPlayerBackToOriginalArea(ICustomAreaActivity activityMainLoop)
    {
        var place = activityMainLoop.OriginalPlayerTransform!;
        Player.Controller.SetAsMobile();
        if (AreaManager.CurrentAreaIs(activityMainLoop.OriginalAreaName))
        {
            Player.Controller.Warp(place);
            yield break;
        }

        // The activity's objects have to stay visible until the transition has covered the screen.
        var areas = AreaManager.Instance!;
        Player.SetActive(true);
        // Subscribed for this one area change only. If the handler stayed attached, later area
        // changes would run the deletion again.
        areas.AreaExited += DeleteActivityObjects;
        yield return AreaManager.EnterArea(activityMainLoop.OriginalAreaName, place, TransitionType.CircleFade, ignoreGameTimeFinished: true);
        areas.AreaExited -= DeleteActivityObjects;

        void DeleteActivityObjects(Area area)
        {
            activityMainLoop.MainLoop.DeleteAllPhysicals(excludeSpecificPhysicals: false);
            activityMainLoop.MainLoop.DestroyActivityCamera();
        }
    }

    /// <summary>
    /// The avatar stays where it is. If the selected area is still current, the next
    /// SendPlayerToCustomArea only warps the avatar to its start.
    /// </summary>
    public IEnumerator SendPlayerToAppropriateAreaWhenRestart(ICustomAreaActivity activityMainLoop)
    {
        yield break;
    }
}
