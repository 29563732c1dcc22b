using System.Collections;
using Client.Entities.ActivityLauncher;

namespace Client.Activities.CustomAreas;

/// <summary>Takes the player to the area of an activity and back. Each edition has its own implementation.</summary>
public interface ICustomAreaHandler
{
    IEnumerator SendPlayerToCustomArea(ICustomAreaActivity activityMainLoop, ActivitySequence activitySequence, bool restartedActivity);

    IEnumerator SendPlayerBackToOriginalArea(ICustomAreaActivity activityMainLoop);

    /// <summary>Prepares a restart, before <see cref="SendPlayerToCustomArea"/> is called again for the new run.</summary>
    IEnumerator SendPlayerToAppropriateAreaWhenRestart(ICustomAreaActivity activityMainLoop);
}
