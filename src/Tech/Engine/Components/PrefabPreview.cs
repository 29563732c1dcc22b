using GameEngine;

/// <summary>Shows instances of a template in the editor. In the program it does nothing.</summary>
public sealed class PrefabPreview : ScriptComponent
{
    public ObjectTemplate? Prefab;

    public void AddPrefab()
    {
    }

    public void RemovePrefab()
    {
    }

    public void RemoveAll()
    {
    }

    public void KillPrefabInstance(SceneObject instance)
    {
    }
}
