using System.Collections;
using Client.Areas;
using Client.Entities.ActivityLauncher;

namespace Client.Activities.CustomAreas;

/// <summary>Takes a class to the area of an activity. The classroom edition has no world, so areas exist only while the activity runs.</summary>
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
