/*
 * Shows three sign-in panels, the email offer and one indicator for each connection state in a
 * grid of three columns. Show first sets up the build manifest and the product, then overlays a
 * PanelScreen. That screen creates its elements in CreatePhysicals, places them in PostLoad and
 * finishes the panels in the Prepare routine, which gives the second and third prompt their
 * special states.
 */
using System;
using System.Collections;
using Client;
using Client.Account;
using Client.EntrySequence.Product.Configuration;
using Client.Localisation;
using Client.Screens.Common;
using Client.Screens.SetupFlow;
using GameEngine;
using Tech.Engine;
using Velmont.Wrenfold.Shared.Build;
using BuildProduct = Velmont.Wrenfold.Shared.Build.Product;

namespace Gallery;

/// <summary>The sign-in panel (as usual, in Thailand and after an error), the email offer, and the indicator for each state of a sign-in.</summary>
public sealed class SignIn : LocalisedScene
{
    protected override IEnumerator Show()
    {
        // The panels appear only on some platforms, and only with a backend.
        WrenfoldApp.BuildManifest.Product = BuildProduct.WrenfoldWorld;
        WrenfoldApp.BuildManifest.Platform = BuildPlatform.Mac;
        WrenfoldApp.BuildManifest.ServerAddress = "backend.invalid";
        // Made from the manifest, so it must follow the assignments above and precede the panels.
        WrenfoldApp.Product = ProductConfigurationFactory.Create(WrenfoldApp.BuildManifest);
        ScreenManager.Overlay(new PanelScreen(this));
        yield break;
    }

    private sealed class PanelScreen(SignIn scene) : Screen
    {
        private SetupFlowPanel[] _panels = [];
        private ConnectionIndicator[] _indicators = [];

        protected override void CreatePhysicals()
        {
            var settings = ContentPack.Load<SetupFlowSettings>("Screens/SetupFlow/SetupFlowSettings")!;
            // Each cell needs its own instance, since an element can have only one parent.
            AuthPromptPanel NewPrompt() => new(this, BuildProduct.WrenfoldWorld, settings);
            _panels = [NewPrompt(), NewPrompt(), NewPrompt(), new EmailOfferPanel(this, settings)];
            _indicators = Array.ConvertAll(Enum.GetValues<ConnectionIndicatorState>(), _ => new ConnectionIndicator(this));
        }

        protected override void PostLoad()
        {
            for (var i = 0; i < _panels.Length; i++)
            {
                _panels[i].Instantiate();
                _panels[i].SetParent(CellOf(i), worldPositionStays: false);
            }

            for (var i = 0; i < _indicators.Length; i++)
            {
                _indicators[i].Instantiate();
                _indicators[i].SetParent(CellOf(_panels.Length + i), worldPositionStays: false);
                // The cast relies on the states being numbered from 0 without gaps.
                _indicators[i].Display((ConnectionIndicatorState)i);
            }

            NewCoroutine(Prepare);
        }

        /// <summary>
        /// Counts along the rows: index 4, the first indicator after the four panels, is in column
        /// 1 of row 1.
        /// </summary>
        private SceneObject CellOf(int index) => scene.Cell(index % 3, index / 3, 3).SceneObject;

        /// <summary>
        /// Prepares the panels one after another, because the region is shared by all of them. If
        /// they ran side by side, a panel could see the region meant for another.
        /// </summary>
        private IEnumerator Prepare()
        {
            for (var i = 0; i < _panels.Length; i++)
            {
                UserRegion.RegionSetByUser = i == 1 ? "TH" : "GB";
                yield return _panels[i].Prepare();
            }

            // Set only after the third panel's Prepare has ended, so that its preparation cannot
            // overwrite the message.
            var errorText = _panels[2].SceneObject.GetBelow<TeacherDashboardText>().Find(static text => text.SceneObject.Name == "ErrorText")!;
            errorText.Text = Strings.Connection.Error.NoInternet;
        }
    }
}
