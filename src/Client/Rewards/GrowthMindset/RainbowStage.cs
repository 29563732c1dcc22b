using System.Collections.Generic;
using System.Linq;
using Client.Cinecameras;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Sequences.GrowthMindset;

/// <summary>Draws some figures and their backdrop over the world for as long as it lives, so that no wall or tree can stand in their way.</summary>
internal sealed class RainbowStage : Service
{
    /// <summary>By then the backdrop fills the view.</summary>
    private const float WorldHiddenSeconds = 2.52f;

    private readonly Timer _hidingWorld;
    private readonly Camera _world = GameCamera.GetMainCamera();
    private readonly int _worldMask;
    private readonly Camera _camera;
    private readonly Cinecamera _view;
    private readonly List<(SceneObject Thing, int Layer)> _homes;

    public RainbowStage(Scope scope, Cinecamera view, Physical[] cast)
    {
        _view = view;
        _homes = [.. cast.SelectMany(PartsOf).Select(static thing => (thing, thing.Layer))];
        foreach (var (thing, _) in _homes)
            thing.Layer = (int)Layers.Rainbow;

        _worldMask = _world.LayerMask;
        _camera = scope.NewSceneObject("GM Sequence Camera").Add<Camera>();
        _camera.Transform.ResetLocalTransform(view.Transform);
        _camera.Clear = CameraClear.Depth;
        _camera.Depth = _world.Depth + 1;
        _camera.LayerMask = Layers.Rainbow.ToMask();
        _hidingWorld = NewScheduleOncef(WorldHiddenSeconds, () => _world.LayerMask = 0);
        _world.LayerMask = MaskWithoutStage;
        Follow();
        Tick += Follow;
        Deleted += _ => Leave();
    }

    private int MaskWithoutStage => _worldMask & ~Layers.Rainbow.ToMask();

    /// <summary>Returns a figure to its place in the world, where the stage's backdrop hides it.</summary>
    public void Release(Physical figure)
    {
        var parts = PartsOf(figure);
        SendHome(_homes.FindAll(home => parts.Contains(home.Thing)));
    }

    /// <summary>Draws the world again, which nobody could see behind the backdrop.</summary>
    public void ShowWorld()
    {
        _hidingWorld.Delete();
        _world.LayerMask = MaskWithoutStage;
    }

    private static List<SceneObject> PartsOf(Physical figure) =>
        figure.SceneObject.GetBelow<Renderer>(inactiveToo: true).ConvertAll(static renderer => renderer.SceneObject);

    private static void SendHome(List<(SceneObject Thing, int Layer)> homes)
    {
        foreach (var (thing, layer) in homes.Where(static home => home.Thing.Exists()))
            thing.Layer = layer;
    }

    private void Follow()
    {
        _camera.FieldOfView = _view.FieldOfView;
        _camera.Viewport = _world.Viewport;
        _camera.Target = GameCanvas.RenderTexture;
    }

    private void Leave()
    {
        _world.LayerMask = _worldMask;
        _camera.SceneObject.Destroy();
        SendHome(_homes);
    }
}
