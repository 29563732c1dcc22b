using System.Collections.Generic;
using System.Linq;
using Client.Cinecameras;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Sequences.GrowthMindset;

/// <summary>Draws some characters and their backdrop in front of the world until it is deleted, so that no wall or tree can hide them.</summary>
internal sealed class RainbowStage : Service
{
    /// <summary>The time after which the backdrop fills the view, so that the world does not have to be drawn.</summary>
    private const float WorldHiddenSeconds = 2.52f;

    private readonly Timer _hidingWorld;
    private readonly Camera _world = GameCamera.GetMainCamera();
    private readonly int _worldMask;
    private readonly Camera _camera;
    private readonly Cinecamera _view;
    private readonly List<(SceneObject Part, int Layer)> _originalLayers;

    public RainbowStage(Scope scope, Cinecamera view, Physical[] physicals)
    {
        _view = view;
        _originalLayers = [.. physicals.SelectMany(PartsOf).Select(static part => (part, part.Layer))];
        foreach (var (part, _) in _originalLayers)
            part.Layer = (int)Layers.Rainbow;

        _worldMask = _world.LayerMask;
        _camera = scope.NewSceneObject("GM Sequence Camera").Add<Camera>();
        _camera.Transform.ResetLocalTransform(view.Transform);
        _camera.Clear = CameraClear.Depth;
        _camera.Depth = _world.Depth + 1;
        _camera.LayerMask = Layers.Rainbow.ToMask();
        _hidingWorld = NewScheduleOncef(WorldHiddenSeconds, () => _world.LayerMask = 0);
        _world.LayerMask = MaskWithoutStage;
        UpdateCamera();
        Tick += UpdateCamera;
        Deleted += _ => Restore();
    }

    private int MaskWithoutStage => _worldMask & ~Layers.Rainbow.ToMask();

    /// <summary>Draws a character as part of the world again, where the backdrop hides it.</summary>
    public void Release(Physical character)
    {
        var parts = PartsOf(character);
        RestoreLayers(_originalLayers.FindAll(original => parts.Contains(original.Part)));
    }

    /// <summary>Draws the world again, before the backdrop disappears.</summary>
    public void ShowWorld()
    {
        _hidingWorld.Delete();
        _world.LayerMask = MaskWithoutStage;
    }

    private static List<SceneObject> PartsOf(Physical physical) =>
        physical.SceneObject.GetBelow<Renderer>(inactiveToo: true).ConvertAll(static renderer => renderer.SceneObject);

    private static void RestoreLayers(List<(SceneObject Part, int Layer)> originalLayers)
    {
        foreach (var (part, layer) in originalLayers)
        {
            if (part.Exists())
                part.Layer = layer;
        }
    }

    private void UpdateCamera()
    {
        _camera.FieldOfView = _view.FieldOfView;
        _camera.Viewport = _world.Viewport;
        _camera.Target = GameCanvas.RenderTexture;
    }

    private void Restore()
    {
        _world.LayerMask = _worldMask;
        _camera.SceneObject.Destroy();
        RestoreLayers(_originalLayers);
    }
}
