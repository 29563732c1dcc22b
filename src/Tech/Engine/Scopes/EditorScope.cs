using System.Collections;
using GameEngine;
using Tech.General;

namespace Tech.Engine;

/// <summary>The scope of code that runs while the program itself does not.</summary>
public sealed class EditorScope : Scope
{
    private static EditorScope? _instance;
    private static EditorScopeBehaviour? _behaviour;

    private EditorScope() : base(keepScreenActive: false)
    {
    }

    public static EditorScope Instance => _instance ??= new EditorScope();

    /// <summary>A copy of a renderer's material that may be changed freely; the same one each time.</summary>
    public static Material? GetMaterial(Renderer renderer)
    {
        if (!_behaviour.Exists())
            Instance.CreatePhysicals();
        return _behaviour!.GetMaterialSafe(renderer);
    }

    static EditorScope() => StaticState.Register(ResetStatics);

    private static void ResetStatics()
    {
        _instance = null;
        _behaviour = null;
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
