/*
 * Connects the bedroom button to its screen through CommonUI.OpenScreen, which ignores a click
 * while another screen or an area change is in the way.
 */
using Client.Layouts.Screens.Common.CommonUI;
using Client.Screens.BedroomCustomisation;

namespace Client.Screens.Common;

/// <summary>The button that opens the screen for decorating the bedroom.</summary>
public sealed class CommonUIBedroom(CommonUIGameWorld ui, CommonUILayout layout)
{
    public void Initialise()
    {
        layout.CustomizeBedroomButton.Clicked += OpenBedroomCustomisation;
        // The button stays hidden until a caller activates it.
        SetBedroomCustomisationButtonActive(false);
    }

    public void OpenBedroomCustomisation() => ui.OpenScreen(static () => new BedroomCustomisationScreen());

    public void SetBedroomCustomisationButtonActive(bool active) => layout.CustomizeBedroomSceneObject.Active = active;
}
