using System.Collections;
using GameEngine;
using Tech.General;

namespace Tech.Engine;

/// <summary>The scope for editor code that runs outside the game. Not used at present.</summary>
public sealed class EditorScope : Scope
{
    private static EditorScope? _instance;
    private static EditorScopeBehaviour? _behaviour;

    private EditorScope() : base(keepScreenActive: false)
    {
    }

    public static EditorScope Instance => _instance ??= new EditorScope();

    /// <summary>Returns a cached, modifiable copy of a renderer's material.</summary>
    public static Material? GetMaterial(Renderer renderer)
    {
        if (!_behaviour.Exists())
            Instance.CreatePhysicals();
        return _behaviour!.GetMaterialSafe(renderer);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield break;
    }

    protected override void CreatePhysicals()
    {
        if (_behaviour.Exists())
            Log.Error("Multiple EditorScopeBehaviours");
        _behaviour = GetParentSceneObject().Add<EditorScopeBehaviour>();
    }
}
