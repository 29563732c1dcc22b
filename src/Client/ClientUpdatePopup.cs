/*
 * Shows a modal prompt for a client update and, on confirmation, opens a download address and
 * quits the application. Show creates the screen and overlays it; once the screen is instantiated,
 * Init wires the buttons. Init uses the layout that PostInstantiate creates, so PostInstantiate
 * must have run first. The address depends on the build's platform and product and on the
 * deployment settings.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Client.Assets.Screens;
using Client.Layouts.Screens.Popups.UpdateClientPopup;
using Client.Localisation;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Velmont.Wrenfold.Shared.Build;

namespace Client.VersionCheck;

/// <summary>The popup that asks the user to install a newer version, and opens its download page. Not used at present.</summary>
public sealed class ClientUpdatePopup(Scope scope) : Physical(scope)
{
    /// <summary>
    /// The leading slash makes a path replace any path in the site's address instead of extending
    /// it. A product without an entry makes the lookup in GetDownloadPage throw.
    /// </summary>
    private static readonly Dictionary<BuildProduct, string> WebsitePaths = new()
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
        // Subscribed before the overlay call, so that the handler is in place whenever
        // instantiation happens.
        screen.Instantiated += () =>
        {
            screen.Physical.Init(updateType);
            if (TeacherPlatform.TeacherPlatform.Instance is { } platform)
                LiftAboveClassroom(screen, platform);
        };
        ScreenManager.Overlay(screen);
        return screen;
    }

    public void Init(UpdateType updateType)
    {
        _layout.Title.Text = Strings.UpdateClientPopup.TitleRequired;
        _layout.OkButton.OnClick += UpdateClicked;
        _layout.CancelButton.OnClick += Delete;
        // A forced update hides the cancel button, which leaves updating as the popup's only
        // choice.
        _layout.CancelButton.SceneObject.Active = updateType != UpdateType.Force;
    }

    /// <summary>
    /// Quits even when there is no page to open, so the button then only closes the application.
    /// </summary>
    public void UpdateClicked()
    {
        if (GetDownloadPage() is { } page)
            Application.OpenUrl(page);
        Application.Quit();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new UpdateClientPopupLayout(SceneObject);
        LoadingIcon.SetDisplayMode(LoadingIconDisplayMode.ForceOff);
        // Undoes the override above; without it the loading icon would stay forced off after the
        // popup has gone.
        Deleted += static _ => LoadingIcon.SetDisplayMode(LoadingIconDisplayMode.Default);
    }

    private static void LiftAboveClassroom(GenericScreen<ClientUpdatePopup> screen, TeacherPlatform.TeacherPlatform platform)
    {
        // Kept in a local so that the deletion handler passes the same object that was
        // highlighted.
        var popup = screen.Physical;
        platform.HighlightObject(popup.SceneObject);
        screen.Deleted += _ => platform.RemoveHighlightFromObject(popup.SceneObject);
        popup.Transform.MoveToLast();
        popup.LocalPosition = Vector3.Zero;
        popup.LocalScale = Vector3.One;
    }

    /// <summary>Returns the address of the newer version, or null if the deployment has none.</summary>
    private static string? GetDownloadPage()
    {
        var product = WrenfoldApp.BuildManifest.Product;
        // A null or empty store ID gives null rather than a link without an ID.
        if (WrenfoldApp.BuildManifest.Platform == BuildPlatform.iOS)
            return StoreIdOf(product) is { Length: > 0 } id ? "itms-apps://itunes.apple.com/app/id" + id : null;
        return DeploymentSettings.Current.Downloads is { } site ? new Uri(site, WebsitePaths[product]).AbsoluteUri : null;
    }

    /// <summary>Returns the ID of an edition in the iOS app store.</summary>
    private static string StoreIdOf(BuildProduct product) =>
        product == BuildProduct.WrenfoldWorld ? DeploymentSettings.Current.WorldStoreId : DeploymentSettings.Current.ClassroomStoreId;
}
