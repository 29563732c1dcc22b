using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.EditorWorldData;
using Client.Physicals.WorldData;
using Client.Screens;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Footsteps = Client.FMOD.Generated.BankEvents.FMODBanks.World_Bank.Footsteps;

namespace Client.Areas;

/// <summary>A place of the world in which the child can be: a scene, and what the records of the area put into it.</summary>
/// <remarks>Several areas can be loaded at a time; the child is in one of them.</remarks>
public abstract class Area : Scope
{
    private List<SceneObject>? _hiddenObjects;
    private SceneOperation? _sceneLoading;

    protected Area() : base(keepScreenActive: false)
    {
        Data = StaticAreaData.AreaData[AreaName];
        Deleted += _ => UnloadScene();
    }

    public abstract RuntimeObjectCamera DefaultCamera { get; }

    public abstract AreaNames AreaName { get; }

    /// <summary>Where classmates gather, or null.</summary>
    public virtual RuntimeObjectCrowdGroup? CrowdGroup => null;

    public virtual RuntimeObjectGroup? PopularNpcSpotsGroup => null;

    public virtual RuntimeObjectGroup? ActivityLauncherGroup => null;

    /// <summary>The ground, as footsteps sound on it.</summary>
    public virtual FMODEventParameter SurfaceType => Footsteps.Parameters.Short_Grass;

    public override bool ShouldShowLoadingIcon => false;

    public AreaData Data { get; }

    /// <summary>Where the child arrives.</summary>
    public GeTransform? SpawnPoint { get; private set; }

    /// <summary>Whether the child arrives at the nearest point of the ground.</summary>
    public bool ShouldValidateSpawnPoint { get; private set; }

    /// <summary>Where the light maps of the area's scene begin among all that are in use.</summary>
    public int LightMapIndex { get; private set; }

    public int LightMapCount { get; private set; }

    /// <summary>The area's own scene; null until it has loaded.</summary>
    public Scene? Scene => _sceneLoading?.Scene;

    public void SetSpawnPoint(GeTransform spawnPoint, bool shouldValidateSpawnPoint)
    {
        SpawnPoint = spawnPoint;
        ShouldValidateSpawnPoint = shouldValidateSpawnPoint;
    }

    /// <summary>Brings the loaded area to life; ends when the child can be shown in it.</summary>
    public virtual IEnumerator Enter()
    {
        if (WrenfoldApp.BuildManifest.Product != BuildProduct.WrenfoldWorld && AreaName != AreaNames.MusicRoom)
            yield break;
        GameWorldRuntime.Player?.MoveToArea(this);
        foreach (var sound in Data.FMODEventMapping.Values)
            sound.StartIfNotAlready(this);
    }

    /// <summary>Leaves the area for good.</summary>
    public virtual void Exit()
    {
        ExitInternal();
        Delete();
    }

    public void Hide() => SetVisible(false);

    public void Show() => SetVisible(true);

    /// <summary>Hides all that shows in the scene, or shows again what the last hiding hid.</summary>
    public void SetVisible(bool visible)
    {
        if (!visible)
            _hiddenObjects = [.. (Scene?.Roots ?? []).Where(static root => root.Active)];
        foreach (var thing in _hiddenObjects ?? [])
            thing.Active = visible;
        if (visible)
            _hiddenObjects = null;
    }

    /// <summary>Leaves the area, but keeps it.</summary>
    protected void ExitInternal()
    {
        foreach (var sound in Data.FMODEventMapping.Values)
            sound.Stop();
    }

    protected override void CreatePhysicals()
    {
    }

    protected override IEnumerator LoadAllContent()
    {
        if (Data.SceneName.Length > 0)
        {
            var lightMaps = LightMap.All.Length;
            yield return null;
            _sceneLoading = Scenes.LoadAsync(EventCalendarManager.CheckCalenderForCorrectScene(Data));
            while (!_sceneLoading.IsDone)
                yield return null;
            LightMapIndex = lightMaps;
            LightMapCount = LightMap.All.Length - lightMaps;
        }

        yield return base.LoadAllContent();
    }

    private void UnloadScene()
    {
        _sceneLoading?.Abandon();
        ContentPack.ReleaseUnused();
    }
}
