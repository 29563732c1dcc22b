using System.Collections.Generic;
using System.Linq;
using GameEngine;

namespace Client.Activities.Storybook;

/// <summary>Remembers which objects of a spread are active at first, because the page animations switch them on and off.</summary>
public sealed class StorybookPageState
{
    private readonly List<StateData> _states;

    public StorybookPageState(StoryBookPage spread)
    {
        StorybookPage = spread;
        _states = [];
        Record(spread.SceneObject.Transform, "");
    }

    /// <summary>Records another spread of the same book in the template's list, which replaces the template's own record. Not used at present.</summary>
    public StorybookPageState(StorybookPageState template, StoryBookPage spread)
    {
        StorybookPage = spread;
        _states = template._states;
        SaveState(spread.SceneObject);
    }

    /// <summary>Not used at present.</summary>
    public StoryBookPage StorybookPage { get; }

    public void ResetPageState()
    {
        foreach (var state in _states.Where(static state => state.SceneObject.Exists()))
            state.SceneObject.Active = state.IsActive;
    }

    /// <summary>Records the state of the same objects below another root. Not used at present.</summary>
    public void SaveState(SceneObject root)
    {
        foreach (var state in _states)
        {
            if (root.Find(state.TransformPath) is not { } sceneObject)
                continue;
            state.SceneObject = sceneObject;
            state.IsActive = sceneObject.Active;
        }
    }

    private void Record(Transform parent, string pathOfParent)
    {
        foreach (var child in parent.Children)
        {
            var path = pathOfParent + child.SceneObject.Name;
            _states.Add(new StateData { TransformPath = path, SceneObject = child.SceneObject, IsActive = child.SceneObject.Active });
            Record(child, path + "/");
        }
    }

    private sealed class StateData
    {
        public required string TransformPath { get; init; }

        public required SceneObject SceneObject { get; set; }

        public required bool IsActive { get; set; }
    }
}
