/*
 * Prepares the classroom's managers, loads its runtime and lays that over the other screens. The
 * steps share _runtime, so CreateApplicationRuntime must have finished before EnterAppSequence
 * overlays it.
 */
using System.Collections;
using System.Linq;
using Client.Account;
using Client.Areas;
using Client.GameData.Common;
using Client.Screens;
using Client.Screens.LoadingScreen;
using Client.TeacherPlatform;
using Tech.Engine;

namespace Client.EntrySequence.Product.EntryFlow;

/// <summary>The Teacher Platform's entry flow, which goes straight to the classroom.</summary>
public sealed class ClassroomEntryFlow : IProductEntryFlow
{
    private ClassroomRuntime _runtime = null!;

    public EntryFlowResult Result { get; private set; }

    public void Initialize()
    {
        AreaManager.Initialize();
        ActorOutfit.Initialize();
        if (WrenfoldApp.Configuration.CanDoShowAllCoursesCheat)
            OfferAllCourses();
        AudioSetting.Create().Apply();
    }

    public IEnumerator CreateApplicationRuntime()
    {
        _runtime = new ClassroomRuntime();
        yield return _runtime.Loading;
        _runtime.InstantiatePhysicals();
    }

    public IEnumerator EnterAppSequence()
    {
        // The loading screen may already be gone, and then there is nothing to take back.
        if (ScreenManager.GetScreen<LoadingScreen>() is { } loading)
            ScreenManager.Back(loading);
        ScreenManager.Overlay(_runtime);
        Result = EntryFlowResult.Success;
        // Nothing is awaited here; this statement makes the method an iterator, whose body runs
        // when first stepped, not when called.
        yield break;
    }

    private static void OfferAllCourses()
    {
        var courses = CollectionManager.CourseCollection.Select(static course => course.ID);
        // Courses with the IDs a and b give the value "a,b".
        Pellora.BaseService!.ProductFlags.SetFlag("Courses", string.Join(',', courses));
    }
}
