using System.Collections;
using Client.Areas;
using Client.Entities.ActivityLauncher;

namespace Client.Activities.CustomAreas;

/// <summary>Loads the area of an activity in the classroom edition, which has no world, and unloads it after the activity.</summary>
public sealed class ClassroomCustomAreaHandler : ICustomAreaHandler
{
    public IEnumerator SendPlayerToCustomArea(ICustomAreaActivity activityMainLoop, ActivitySequence activitySequence, bool restartedActivity)
    {
        AreaManager.Initialize();
        yield return activityMainLoop.EnterSelectedArea();
    }

    public IEnumerator SendPlayerBackToOriginalArea(ICustomAreaActivity activityMainLoop)
    {
        AreaManager.Deinitialise();
        yield break;
    }

    public IEnumerator SendPlayerToAppropriateAreaWhenRestart(ICustomAreaActivity activityMainLoop) => SendPlayerBackToOriginalArea(activityMainLoop);
}
