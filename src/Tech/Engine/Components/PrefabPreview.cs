using GameEngine;

/// <summary>A preview of a template for editor tools. Not used at present.</summary>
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
