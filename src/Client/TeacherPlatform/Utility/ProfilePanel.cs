/*
 * Offers the teacher's general actions in a sliding panel. PostInstantiate decides once which
 * buttons appear, and SetUpButton makes each of them hide the panel before its action runs.
 * Leaving the program and logging out first ask through TPConfirmationPopup, while changing the
 * class opens another panel and waits for its choice.
 */
using System;
using Client.Account;
using Client.EntrySequence;
using Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.ProfileSlidingPanel;
using Client.Localisation;
using Client.TeacherPlatform.Utility.ClassSelection;
using EngineWidgets;
using GameEngine;
using Tech.Engine;
using Prefabs = Client.Assets.Screens.TeacherPlatform.Common_.Prefabs;

namespace Client.TeacherPlatform.Utility;

/// <summary>The teacher's menu, with buttons to change the class, get help, log out and close the program.</summary>
public sealed class ProfilePanel(Scope scope) : SlidingPanel(scope)
{
    public override object PrefabKey => Prefabs.ProfileSlidingPanel;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        var layout = new ProfileSlidingPanelLayout(SceneObject);
        layout.AdminButton.SceneObject.Active = false;
        // With a single class there is nothing to change to, so the button needs at least two.
        SetUpButton(layout.ChangeClassButton, TeacherPlatform.Classes.Count > 1, ChangeClassButtonClicked);
        SetUpButton(layout.SupportButton, TeacherPages.HelpCentre != null, SupportButtonClicked);
        SetUpButton(layout.LogoutButton, isOffered: true, LogoutButtonClicked);
        SetUpButton(layout.CloseButton, WrenfoldApp.Platform.AllowQuit, ExitApplicationClicked);
        layout.CloseProfilePanelButton.OnClick += () => Hide();

        var manifest = WrenfoldApp.BuildManifest;
        layout.BuildVersion.SceneObject.Active = manifest.DevBuild;
        // Without an account the feature level stays blank, but the classroom service itself must
        // exist.
        layout.BuildVersion.Text = $"Build: {manifest.SourceVersion}  Feature Level: {Pellora.ClassroomService!.Account?.FeatureLevel}";
    }

    private static void SupportButtonClicked() => TeacherPages.Open(TeacherPages.HelpCentre);

    /// <summary>
    /// The null labels make the popup use its general texts for confirming and cancelling.
    /// </summary>
    private static void ExitApplicationClicked() =>
        TPConfirmationPopup.ShowConfirmation(Strings.Options.Exit, Strings.Admin.Confirm, null, null, static isConfirmed =>
        {
            if (isConfirmed)
                Application.Quit();
        });

    /// <summary>
    /// The empty title makes the popup hide its top panel, so only the question shows.
    /// </summary>
    private static void LogoutButtonClicked() => TPConfirmationPopup.ShowConfirmation(
        "", Strings.Options.LogoutConfirmation.Body, Strings.Options.LogoutConfirmation.Yes, Strings.Options.LogoutConfirmation.No, static isConfirmed =>
        {
            if (isConfirmed)
                new RestartApplication().Perform(logout: true);
        });

    /// <summary>
    /// A null choice leaves the current class as it is.
    /// </summary>
    private void ChangeClassButtonClicked() => ClassSelectSlidingPanel.Create(Scope).Arrived += static choice =>
    {
        if (choice.Value != null)
            TeacherPlatform.Instance!.SwitchClass(choice.Value, shouldRebuildScheduler: true);
    };

    private void SetUpButton(TeacherDashboardButton button, bool isOffered, Action action)
    {
        button.SceneObject.Active = isOffered;
        button.OnClick += () =>
        {
            // Ignores clicks that arrive while the panel is not visible, so they cannot start an
            // action.
            if (!IsVisible)
                return;
            Hide();
            action();
        };
    }
}
