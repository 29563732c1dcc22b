using Client.Areas;
using Client.Areas.Transitions;
using Tech.Flow;

namespace Client.Activities.CustomAreas;

/// <summary>Enters the area of an activity, for the handlers of both editions.</summary>
internal static class CustomAreaExtensions
{
    /// <summary>Enters the area even if the play time has just run out. Otherwise the activity would wait for it forever.</summary>
    public static Transient EnterSelectedArea(this ICustomAreaActivity activity, TransitionType transition = TransitionType.CircleFade) =>
        AreaManager.EnterArea(
            activity.SelectedAreaName, activity.SelectedAreaDetail.Player, transition, ignoreGameTimeFinished: true,
            shouldValidateSpawnPoint: !activity.PlayerStatic);
}
