using System.Collections;
using Client.Localisation;
using Tech.Engine;

namespace Client.Screens.LoadingIcons;

/// <summary>The loading icons that the whole program shares. They exist as long as it runs.</summary>
public sealed class LoadingIcons
{
    private static LoadingIcons? _instance;

    private LoadingIcons()
    {
    }

    /// <summary>The only instance, created on first use.</summary>
    public static LoadingIcons Instance => _instance ??= new LoadingIcons();

    public LoadingIconGame Game { get; private set; } = null!;

    public LoadingIconDashboard Dashboard { get; private set; } = null!;

    public LoadingIconSimpleSpinner SimpleSpinner { get; private set; } = null!;

    public IEnumerator Load()
    {
        Game = new LoadingIconGame();
        Dashboard = new LoadingIconDashboard();
        SimpleSpinner = new LoadingIconSimpleSpinner();
        yield return LoadingIcon.PrepareIcons([Game, Dashboard, SimpleSpinner]);
        LocalisationManager.LanguageChangedAndLoaded -= LoadingIcon.RefreshLocalsation;
        LocalisationManager.LanguageChangedAndLoaded += LoadingIcon.RefreshLocalsation;
    }
}
