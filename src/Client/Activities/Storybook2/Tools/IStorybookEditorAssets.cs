using GameEngine;

namespace Client.Activities.Storybook2.Tools;

/// <summary>Loads and saves the assets of level books for the authoring tool.</summary>
public interface IStorybookEditorAssets
{
    /// <summary>Returns an asset, or null if there is none. Until the tool closes, a path always gives the same object.</summary>
    T? Load<T>(string path) where T : EngineObject;

    /// <summary>Saves the speech bubbles and regions of a spread.</summary>
    /// <param name="path">The path of the spread's data.</param>
    void Save(string path, SpreadData data);
}
