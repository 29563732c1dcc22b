using Client.Layouts.Screens.Common.CommonUI;

namespace Client.Screens.Common;

/// <summary>The button with which the child decorates the bedroom.</summary>
public sealed class CommonUIBedroom(CommonUI ui, CommonUILayout layout)
{
    public CommonUI UI => ui;

    public void Initialise() => SetBedroomCustomisationButtonActive(false);

    public void SetBedroomCustomisationButtonActive(bool active) => layout.CustomizeBedroomSceneObject.Active = active;
}
