using Client.Areas;
using Client.Areas.Transitions;
using Tech.Flow;

namespace Client.Activities.CustomAreas;

/// <summary>Enters the area of an activity, for the handlers of both editions.</summary>
internal static class CustomAreaExtensions
{
    public static Transient EnterSelectedArea(this ICustomAreaActivity activity, TransitionType transition = TransitionType.CircleFade) =>
        AreaManager.EnterArea(activity.SelectedAreaName, activity.SelectedAreaDetail.Player, transition, shouldValidateSpawnPoint: !activity.PlayerStatic);
}
