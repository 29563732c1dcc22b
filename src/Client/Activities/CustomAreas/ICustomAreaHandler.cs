using System.Collections;
using Client.Entities.ActivityLauncher;

namespace Client.Activities.CustomAreas;

/// <summary>How an edition gets to the area of an activity and back. All three are routines.</summary>
public interface ICustomAreaHandler
{
    IEnumerator SendPlayerToCustomArea(ICustomAreaActivity activityMainLoop, ActivitySequence activitySequence, bool restartedActivity);

    IEnumerator SendPlayerBackToOriginalArea(ICustomAreaActivity activityMainLoop);

    IEnumerator SendPlayerToAppropriateAreaWhenRestart(ICustomAreaActivity activityMainLoop);
}
