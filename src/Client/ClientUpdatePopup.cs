using System;
using System.Collections.Generic;
using Client.Assets.Screens;
using Client.Layouts.Screens.Popups.UpdateClientPopup;
using Client.Localisation;
using GameEngine;
using Tech.Engine;
using Tech.General;

namespace Client.VersionCheck;

/// <summary>Asks the user to install a newer version, and leads to it.</summary>
public sealed class ClientUpdatePopup(Scope scope) : Physical(scope)
{
    private static readonly Dictionary<BuildProduct, string> WebsiteURls = new()
    {
        [BuildProduct.WrenfoldWorld] = "/downloads-wrenfold-world/",
        [BuildProduct.WrenfoldTeacherPlatform] = "/downloads-wrenfold-teacher-platform/",
    };

    private UpdateClientPopupLayout _layout = null!;

    public override object PrefabKey => Popups.UpdateClientPopup;

    public override bool CanvasObject => true;

    public static GenericScreen<ClientUpdatePopup> Show(UpdateType updateType)
    {
        var screen = new GenericScreen<ClientUpdatePopup>(isCommonUIScreen: false, shouldShowLoadingIcon: false, doManagerCheck: true);
        screen.Instantiated += () => screen.Physical.Init(updateType);
        ScreenManager.Overlay(screen);
        return screen;
    }

    public void Init(UpdateType updateType)
    {
        _layout.Title.Text = Strings.UpdateClientPopup.TitleRequired;
        _layout.OkButton.OnClick += UpdateClicked;
        _layout.CancelButton.OnClick += Delete;
        _layout.CancelButton.SceneObject.Active = updateType != UpdateType.Force;
    }

    public void UpdateClicked()
    {
        if (Page() is { } page)
            Application.OpenUrl(page);
        Application.Quit();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new UpdateClientPopupLayout(SceneObject);
        LoadingIcon.SetDisplayMode(LoadingIconDisplayMode.ForceOff);
        Deleted += static _ => LoadingIcon.SetDisplayMode(LoadingIconDisplayMode.Default);
    }

    /// <summary>Where the newer version is, if the deployment says so.</summary>
    private static string? Page() => DeploymentSettings.Current.Downloads is { } site
        ? new Uri(site, WebsiteURls[WrenfoldApp.BuildManifest.Product]).AbsoluteUri
        : null;
}
