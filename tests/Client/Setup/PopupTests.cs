/*
 * Covers the generic popup: the design detected from the open screens, the texts and button of
 * each design, and the response to a confirmation. The popups are opened through GenericPopup and
 * then looked up on the canvas by object name, after a few frames in which they can appear.
 */
using System.Linq;
using Client.Screens.Common;
using Client.Screens.SetupFlow;
using Tech.Engine;
using Xunit;
using BuildProduct = Velmont.Wrenfold.Shared.Build.Product;
using Design = Client.Screens.Common.GenericPopup.PopupDesign;
using Response = Client.Screens.Common.GenericPopup.ResponseState;

namespace Tests.Setup;

public sealed class PopupTests : SetupTestBase
{
    [Theory]
    [InlineData("", Design.GameWorld)]
    [InlineData("setup", Design.SetupFlow)]
    [InlineData("setup popup", Design.GameWorld)]
    public void GenericPopupDesignDependsOnTheOpenScreen(string place, Design expected)
    {
        // The words in place open screens in this order, so "setup popup" puts a popup over the
        // setup flow. The detected design is then that of the popup, not of the flow below it.
        if (place.Contains("setup"))
            ScreenManager.Overlay(new SetupFlow(BuildProduct.WrenfoldWorld));
        if (place.Contains("popup"))
            GenericPopup.Show("", "Hello", Design.GameWorld);
        Assert.Equal(expected, GenericPopup.DetectPopupDesign());
    }

    [Theory]
    [InlineData(Design.GameWorld, "Button", "Title,Message")]
    [InlineData(Design.SetupFlow, "Button", "Title,Message")]
    [InlineData(Design.ParentDashboard, "Button", "Message")]
    [InlineData(Design.TeacherPlatform, "ButtonOne", "Message")]
    public void GenericPopupShowsTheTextsOfItsDesignUntilItsButtonIsPressed(Design design, string button, string texts)
    {
        var popup = GenericPopup.Show("Title", "Message", design, forceOnTop: true);
        Frames(5);
        // Yields the texts in this fixed order, with null for an object that is not visible;
        // OfType drops the nulls. A message counts whether its object is named Message or
        // MainText.
        var shown = new[] { "Title", "Message", "MainText" }.Select(static name => Visible<TeacherDashboardText>(name)?.Text);
        Assert.Equal(texts, string.Join(',', shown.OfType<string>()));
        Assert.False(popup.IsDeleted);
        // This design has another type of button, which Click does not find, as it looks for a
        // UiButton.
        if (design == Design.TeacherPlatform)
            Visible<EngineWidgets.TeacherDashboardButton>(button)!.Press();
        else
            Click(button);
        Assert.True(popup.IsDeleted);
        Assert.Null(ScreenManager.Current);
    }

    [Theory]
    [InlineData("OKButton", Response.Confirmed)]
    [InlineData("CancelButton", Response.Canceled)]
    [InlineData(null, Response.Canceled)]
    public void GenericPopupConfirmationAlwaysGetsAResponse(string? button, Response expected)
    {
        var response = GenericPopup.ConfirmAsFuture("", "Really?");
        Frames(5);
        Assert.False(response.Available);
        // Closing the popup without an answer must also complete the response, or code waiting for
        // it would never go on. No frame runs between this deletion and the check.
        if (button == null)
            ScreenManager.Current!.Delete();
        else
            Click(button);
        Assert.Equal(expected, response.Value);
    }
}
