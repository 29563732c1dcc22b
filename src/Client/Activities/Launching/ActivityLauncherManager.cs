using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities;
using Client.Areas;
using Client.EditorWorldData;
using Client.EditorWorldData.RuntimeObjects;
using Client.Physicals;
using Client.TeacherPlatform;
using GameWorld.Core;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tech.Flow;
using Velmont.Curriculum.Data.Objects;

namespace Client.Entities.ActivityLauncher;

/// <summary>Creates the activity launchers of one area, and chooses the content of their activities.</summary>
/// <remarks>A launcher is left out if its activity does not exist or has no content.</remarks>
public sealed partial class ActivityLauncherManager(Scope scope, RuntimeObjectGroup? runtimeObjectGroup)
{
    private readonly List<RuntimeObjectActivityLauncher> _records = [.. (runtimeObjectGroup?.Objects ?? []).Cast<RuntimeObjectActivityLauncher>()];
    private Coroutine? _establishing;

    /// <summary>Raised when all launchers have appeared.</summary>
    public event Action? Established;

    public List<ActivityLauncherPhysical> Launchers { get; } = [];

    /// <summary>Creates the launchers anew, because what the child has just learnt may change what they offer.</summary>
    public static void OnActivityFinished(ActivitySequence activitySequence)
    {
        // After a game in an area of its own, the child has just entered this area again, which has created new launchers.
        if (!activitySequence.MainLoop.IsCustomArea)
            AreaManager.Instance?.Current?.ActivityLauncherManager.Refresh();
    }

    /// <summary>Creates the launchers, unless they exist or are being created.</summary>
    public IEnumerator Establish()
    {
        if (Launchers.Count > 0 || _records.Count == 0 || Transient.IsNotNullAndNotDeleted(_establishing))
            yield break;
        _establishing = scope.NewCoroutine(Spawn);
        yield return _establishing;
    }

    /// <summary>Deletes all launchers.</summary>
    /// <returns>A barrier that ends when the NPCs of the activities wear their usual outfits again.</returns>
    public Barrier Teardown()
    {
        _establishing?.Delete();
        var inUse = ActivityManager.Instance?.Current?.ActivityVariationExecutor;
        var variations = Launchers.Select(static launcher => launcher.ActivityVariationExecutor).OfType<ActivityVariationExecutor>();
        var resets = scope.NewBarrier([.. variations.Where(variation => variation != inUse).Select(static variation => (Func<IEnumerator>)variation.Reset)]);
        resets.DeleteIfEmpty();
        Launchers.ForEach(static launcher => launcher.Delete());
        Launchers.Clear();
        return resets;
    }

    public void Refresh() => Teardown().Deleted += _ => scope.NewCoroutine(Establish);

    private IEnumerator Spawn()
    {
        yield return SpawnDynamicLaunchers();
        SpawnStaticLaunchers();
        Launchers.ForEach(ExecuteActivityVariation);
        ActivityManager.Instance!.ActivityFinished -= OnActivityFinished;
        ActivityManager.Instance.ActivityFinished += OnActivityFinished;
        while (!Launchers.TrueForAll(static launcher => launcher.IsInstatiated))
            yield return null;
        Established?.Invoke();
    }

    /// <summary>Moves the child on past every completed level, and creates the launchers whose content depends on the level.</summary>
    private IEnumerator SpawnDynamicLaunchers()
    {
        var learning = AdaptiveLearning.GetInstance();
        var progression = GameWorldProgression.GetInstance().Progression;
        progression.Next(learning);
        var words = progression.CurrentLevel.GetAllCurriculumWordIDs();
        var unmastered = learning.GetNonMasteredLearningElements(words, null, null);
        // LetsCount and CountThemAll are both registered with the configuration of LetsCount.
        foreach (var configuration in ActivityConfigurations.GetInstance().Collection.Values.DistinctBy(static kind => kind.Type))
        {
            var records = _records.FindAll(record => record.ActivityType == configuration.Type && record.ActivityLauncherType == ActivityLauncherType.Dynamic);
            if (records.Count == 0)
                continue;
            var content = SelectLearningContent(configuration.CreateActivityRequirements(), unmastered, words, Resolvers);
            yield return content;
            if (content.Value is not var (category, elements))
                continue;
            var data = configuration.CreateActivityData(category, elements);
            records.ForEach(record => Add(record, configuration, data));
        }
    }

    private void SpawnStaticLaunchers()
    {
        foreach (var record in _records.Where(static record => record.ActivityLauncherType == ActivityLauncherType.Static))
        {
            var id = ActivityDataSourceMapper.GetActivityDataSourceGuid(record.ActivityDataSourceName).ToString();
            if (ActivityConfigurations.GetInstance().TryGet(record.ActivityType, out var configuration)
                && CollectionManager.CurriculumObjects.Get(id) is CurriculumObject source)
                Add(record, configuration, configuration.CreateActivityData(source));
        }
    }

    private void Add(RuntimeObjectActivityLauncher record, ActivityConfiguration configuration, ActivityData data)
    {
        var launcher = ActivityLauncherPhysical.Create(
            scope, record, configuration, data, configuration.CreateActivityVariationExecutor(), AdaptiveLearning.GetInstance());
        launcher.Loaded += () => launcher.Instantiate();
        launcher.NewCoroutine(launcher.Load);
        Launchers.Add(launcher);
    }

    private void ExecuteActivityVariation(ActivityLauncherPhysical launcher)
    {
        if (launcher.ActivityVariationExecutor is not { } variation || !variation.IsVariantValid())
            return;
        var record = launcher.ActivityLauncherRuntimeObject;
        scope.NewCoroutine(() => record.ActivityVariationSpecified ? variation.SetCustomArea(record.ActivityVariation) : variation.Initialise());
    }
}
