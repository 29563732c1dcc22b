using System.IO;
using Client.EditorWorldData;
using GameEngine;
using Tests.Support;
using WrenfoldTools.WorldData;

namespace Tests.WorldData;

/// <summary>Base of tests that edit a bedroom in a temporary folder. The area starts with one group, "Global".</summary>
public abstract class EditorAreaTestBase : HostTestBase
{
    protected EditorAreaTestBase() : base(new EngineOptions { Boot = static () => { } })
    {
        Folder = Own(new TemporaryFolder()).Path;
        Open();
        Editor.Add("Global", nameof(EditorObject), Placement.Parse([]));
    }

    protected string Folder { get; }

    protected EditorArea Area { get; private set; } = null!;

    protected AreaEditor Editor => new(Area);

    protected T Add<T>(string name, params string[] options) where T : EditorObject
    {
        Editor.Add("Global." + name, typeof(T).Name, Placement.Parse(options));
        return Get<T>(name);
    }

    protected T Get<T>(string name) where T : EditorObject => (T)Area.Find("Global." + name)!;

    protected string FileOf(EditorObject editorObject) => Path.Combine(Folder, Area.Name, editorObject.ID + ".txt");

    /// <summary>Closes the area without saving, and loads it from its files.</summary>
    protected void Reopen()
    {
        Area.Dispose();
        Open();
    }

    /// <summary>Adds a camera "Rail" that travels along a baked spline "Rail_Path".</summary>
    protected EditorObjectCamera AddSplineCamera()
    {
        var camera = Add<EditorObjectCamera>("Rail");
        camera.Mode = Tech.Engine.CameraMode.Spline;
        camera.AddCameraNode(0.5f);
        camera.CameraSpline = Add<EditorObjectSpline>("Rail_Path");
        camera.CameraSpline.Initialise();
        camera.CameraSpline.AddCurve(addToEnd: false);
        camera.CameraSpline.Bake();
        return camera;
    }

    private void Open()
    {
        Area = new EditorArea(Folder, "Bedroom");
        Area.Load();
    }
}
