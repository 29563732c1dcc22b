using Client.Areas;
using Client.Areas.Transitions;
using Tech.Flow;

namespace Client.Activities.CustomAreas;

/// <summary>Moves the player into the area of an activity.</summary>
internal static class CustomAreaExtensions
{
    public static Transient EnterSelectedArea(this ICustomAreaActivity activity) => AreaManager.EnterArea(
        activity.SelectedAreaName, activity.SelectedAreaDetail.Player, TransitionType.CircleFade, shouldValidateSpawnPoint: !activity.PlayerStatic);
}
