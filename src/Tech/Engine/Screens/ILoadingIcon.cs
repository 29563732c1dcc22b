using GameEngine;

namespace Tech.Engine;

/// <summary>One visual style of the loading indicator.</summary>
public interface ILoadingIcon
{
    /// <summary>The asset key of its object template.</summary>
    object PrefabKey { get; }

    /// <summary>Receives the instantiated template, which stays when the scene changes.</summary>
    void Initialize(SceneObject sceneObject);

    /// <param name="progress">From 0 to 1.</param>
    /// <param name="assetBundles">Whether the progress is that of a download.</param>
    void SetProgress(float progress, bool assetBundles);

    /// <summary>Shows or hides itself as <see cref="LoadingIcon.CurrentlyVisible"/> says.</summary>
    void RefreshVisibility();

    void RefreshLocalisation();

    /// <summary>Hides the icon because another style replaces it.</summary>
    void Disable();

    /// <summary>Destroys the icon.</summary>
    void Delete();
}
