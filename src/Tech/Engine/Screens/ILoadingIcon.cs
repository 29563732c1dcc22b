using GameEngine;

namespace Tech.Engine;

/// <summary>One look of the loading indicator.</summary>
public interface ILoadingIcon
{
    /// <summary>The asset key of its object template.</summary>
    object PrefabKey { get; }

    /// <summary>Hands over the copy of the template, which lives as long as the program.</summary>
    void Initialize(SceneObject sceneObject);

    /// <param name="progress">From 0 to 1.</param>
    /// <param name="assetBundles">Whether that is the progress of a download.</param>
    void SetProgress(float progress, bool assetBundles);

    /// <summary>Shows or hides itself as <see cref="LoadingIcon.CurrentlyVisible"/> says.</summary>
    void RefreshVisibility();

    void RefreshLocalisation();

    /// <summary>Hides itself because another look takes over.</summary>
    void Disable();

    void Delete();
}
