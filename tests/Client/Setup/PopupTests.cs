using System;
using System.Collections.Generic;
using System.Linq;
using Client;
using Client.Localisation;
using Client.Screens.Common;
using Client.Screens.SetupFlow;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.Localisation;
using Xunit;
using BuildProduct = Velmont.Wrenfold.Shared.Build.Product;
using Design = Client.Screens.Common.GenericPopup.PopupDesign;
using Response = Client.Screens.Common.GenericPopup.ResponseState;

namespace Tests.Setup;

public sealed class PopupTests : SetupTest
{
    [Theory]
    [InlineData("", Design.GameWorld)]
    [InlineData("setup", Design.SetupFlow)]
    [InlineData("setup popup", Design.GameWorld)]
    public void ThePlaceDecidesAboutTheDesign(string place, Design expected)
    {
        if (place.Contains("setup"))
            ScreenManager.Overlay(new SetupFlow(BuildProduct.WrenfoldWorld));
        if (place.Contains("popup"))
            GenericPopup.Show("", "Hello", Design.GameWorld);
        Assert.Equal(expected, GenericPopup.DetectPopupDesign());
    }

    [Theory]
    [InlineData(Design.GameWorld, "Button", "Title,Message")]
    [InlineData(Design.SetupFlow, "Button", "Title,Message")]
    [InlineData(Design.ParentDashboard, "Button", "MainText")]
    [InlineData(Design.TeacherPlatform, "ButtonOne", "Message")]
    public void AMessageStaysUntilItsButtonIsPressed(Design design, string button, string texts)
    {
        var popup = GenericPopup.Show("Title", "Message", design, forceOnTop: true);
        Frames(5);
        Assert.Equal(texts, string.Join(',', new[] { "Title", "Message", "MainText" }.Where(static name => Visible<TeacherDashboardText>(name) != null)));
        Assert.False(popup.IsDeleted);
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
    public void AQuestionIsAlwaysAnswered(string? button, Response expected)
    {
        var response = GenericPopup.ConfirmAsFuture("", "Really?");
        Frames(5);
        Assert.False(response.Available);
        if (button == null)
            ScreenManager.Current!.Delete();
        else
            Click(button);
        Assert.Equal(expected, response.Value);
    }

    [Theory]
    [InlineData("", "")]
    [InlineData("English (US)", "EnglishUs")]
    [InlineData("한국어", "Korean")]
    [InlineData("한국어,English (US)", "EnglishUs Korean")]
    public void ANewChoiceOfLanguagesIsReportedWhenConfirmed(string choices, string reports)
    {
        LocalisationManager.SetLanguage(Language.English, setByUser: false);
        var master = new CultureSelector(GlobalScope.Instance!, [Language.English, Language.Korean]);
        _ = new Coroutine(master.Load);
        Until(() => master.IsLoaded);
        foreach (var button in new[] { "CancelButton", "ConfirmButton" })
        {
            var heard = new List<string>();
            var selector = (CultureSelector)master.CloneInstantiate();
            selector.CultureSelected += language => heard.Add(language.ToString());
            selector.TeacherCultureSelected += culture => heard.Add(culture.ToString());
            foreach (var choice in choices.Split(',', StringSplitOptions.RemoveEmptyEntries))
            {
                var face = selector.SceneObject.GetBelow<TeacherDashboardText>().Single(text => text.Text == choice);
                face.Transform.Parent!.SceneObject.Get<UiButton>()!.RunHandlers();
            }

            var faces = selector.SceneObject.GetBelow<UiButton>();
            var outlined = faces.Count(static face => face.Get<UiImage>()!.Color == Color.White && face.Name.StartsWith("Grid"));
            Assert.Equal(2, outlined);
            selector.SceneObject.GetBelow<EngineWidgets.TeacherDashboardButton>().Single(part => part.Name == button).Press();
            Assert.True(selector.IsDeleted);
            Assert.Equal(button == "ConfirmButton" ? reports : "", string.Join(' ', heard));
        }
    }
}
