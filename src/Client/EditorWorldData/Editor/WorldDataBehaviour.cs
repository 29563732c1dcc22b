using System;
using Client.EditorWorldData;
using GameEngine;

namespace Client;

/// <summary>Marks the scene object under which the editor objects of an area are placed.</summary>
public sealed class WorldDataBehaviour : ScriptComponent
{
    /// <summary>The preference that holds the engine ID of the latest root, or 0. At present it is only kept up to date: nothing needs the ID.</summary>
    private const string ParentIdKey = "world_parent_id";

    private static WorldDataBehaviour? _instance;

    /// <summary>Raised when an editor object has loaded the template that a viewer should show for it.</summary>
    public event Action<EditorObject, ObjectTemplate>? PreviewLoaded;

    /// <summary>The root of the open area, or null if no loaded scene has one.</summary>
    public static WorldDataBehaviour? Instance
    {
        get
        {
            if (_instance.Exists())
                return _instance;
            var storedId = Preferences.GetInt(ParentIdKey);
            if (!RetrieveInstanceByComponent() && storedId != 0)
                Preferences.SetInt(ParentIdKey, 0);
            return _instance;
        }
    }

    /// <summary>The parent of all top-level editor objects.</summary>
    public static new Transform Transform =>
        Instance?.SceneObject.Transform ?? throw new InvalidOperationException("No loaded scene has a world data root.");

    /// <summary>Not used at present.</summary>
    public static Scene AreaScene => Scenes.Loaded[0];

    /// <summary>Not used at present.</summary>
    public static Scene EditorScene => Scenes.Loaded[1];

    /// <summary>Searches the loaded scenes for the root and caches it.</summary>
    public static bool RetrieveInstanceByComponent()
    {
        _instance = SceneObject.AllOf<WorldDataBehaviour>() is [var first, ..] ? first : null;
        if (_instance == null)
            return false;
        Preferences.SetInt(ParentIdKey, _instance.Id);
        return true;
    }

    /// <summary>Does nothing. Not used at present.</summary>
    public static void CreateParent()
    {
    }

    internal void ShowPreview(EditorObject editorObject, ObjectTemplate template) => PreviewLoaded?.Invoke(editorObject, template);
}
