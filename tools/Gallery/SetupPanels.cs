using System.Collections;
using Client;
using Client.Screens.SetupFlow;
using GameEngine;
using Tech.Engine;
using BuildProduct = Velmont.Wrenfold.Shared.Build.Product;

namespace Gallery;

/// <summary>All panels of the first setup.</summary>
public sealed class SetupPanels : LocalisedScene
{
    protected override IEnumerator Show()
    {
        // The panel with the sign-in appears only in this edition, and only with a backend.
        WrenfoldApp.BuildManifest.Product = BuildProduct.WrenfoldWorld;
        WrenfoldApp.BuildManifest.ServerAddress = "backend.invalid";
        ScreenManager.Overlay(new PanelScreen(this));
        yield break;
    }

    private sealed class PanelScreen(SetupPanels scene) : Screen
    {
        private SetupFlowPanel[] _panels = [];

        protected override void CreatePhysicals()
        {
            var settings = ContentPack.Load<SetupFlowSettings>("Screens/SetupFlow/SetupFlowSettings")!;
            _panels =
            [
                new UILanguageSelectPanel(this, settings), new RegionSelectPanel(this, settings), new CurriculumLanguageSelectPanel(this, settings),
                new AuthPromptPanel(this, BuildProduct.WrenfoldWorld, settings), new EmailOfferPanel(this, settings),
            ];
        }

        protected override void PostLoad()
        {
            for (var i = 0; i < _panels.Length; i++)
            {
                var panel = _panels[i];
                panel.Instantiate();
                panel.SetParent(scene.Cell(i % 2, i / 2, 3).SceneObject, worldPositionStays: false);
                panel.SetBackActive(i > 0);
                NewCoroutine(panel.Prepare);
            }
        }
    }
}
