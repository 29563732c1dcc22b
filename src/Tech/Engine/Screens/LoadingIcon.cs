using System;
using System.Collections;
using GameEngine;
using Tech.Flow;

namespace Tech.Engine;

/// <summary>The global loading indicator, which is visible while any transient passed to <see cref="Show"/> is alive.</summary>
public static class LoadingIcon
{
    private static float _progress;
    private static bool _assetBundles;
    private static ILoadingIcon? _icon;
    private static LoadingIconDisplayMode _displayMode = LoadingIconDisplayMode.Default;
    private static int _loadCount;

    /// <summary>The number of loads in progress.</summary>
    public static int LoadCount
    {
        get => _loadCount;
        set
        {
            _loadCount = value;
            _icon?.RefreshVisibility();
        }
    }

    public static bool CurrentlyVisible => _displayMode switch
    {
        LoadingIconDisplayMode.ForceOn => true,
        LoadingIconDisplayMode.ForceOff => false,
        LoadingIconDisplayMode.Default => LoadCount > 0,
        _ => throw new ArgumentOutOfRangeException(nameof(_displayMode), _displayMode, null),
    };

    /// <summary>Keeps the indicator visible until the transient ends.</summary>
    public static void Show(Transient? loading)
    {
        if (Transient.IsNullOrDeleted(loading))
            return;
        LoadCount++;
        loading!.Deleted += static _ => LoadCount--;
    }

    public static void SetDisplayMode(LoadingIconDisplayMode displayMode)
    {
        _displayMode = displayMode;
        _icon?.RefreshVisibility();
    }

    public static void RefreshLocalsation() => _icon?.RefreshLocalisation();

    /// <summary>Not used at present.</summary>
    public static void SetProgress(float progress, bool assetBundles)
    {
        _progress = progress;
        _assetBundles = assetBundles;
        _icon?.SetProgress(progress, assetBundles);
    }

    /// <summary>Changes the indicator's style.</summary>
    public static void UseIcon(ILoadingIcon icon)
    {
        if (icon == _icon)
            return;
        _icon?.Disable();
        _icon = icon;
        icon.RefreshVisibility();
        icon.SetProgress(_progress, _assetBundles);
    }

    /// <summary>A routine that instantiates all styles, leaving none of them selected.</summary>
    public static IEnumerator PrepareIcons(ILoadingIcon[] icons)
    {
        foreach (var icon in icons)
        {
            var template = Asset.LoadAsync<ObjectTemplate>(icon.PrefabKey);
            yield return template;
            var copy = template.Value.Instantiate();
            Scenes.Keep(copy);
            icon.Initialize(copy);
        }

        _icon = null;
    }
}
