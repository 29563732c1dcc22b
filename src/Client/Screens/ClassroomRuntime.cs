using System.Collections;
using Tech.Engine;
using Tech.Flow;

namespace Client.Screens;

/// <summary>The runtime of the Teacher Platform. It is still empty: the platform's shell comes later.</summary>
public sealed class ClassroomRuntime : Screen, IApplicationRuntime
{
    public ClassroomRuntime() => RuntimeInstance.SetRuntime(this);

    public override bool ShouldShowLoadingIcon => false;

    public override bool ManagerCheck => false;

    public Transient LoadingTransient => Loading;

    public void InstantiatePhysicals()
    {
    }

    public IEnumerator Destroy(bool logout)
    {
        yield break;
    }

    protected override void CreatePhysicals()
    {
    }
}
