using System.IO;
using System.Net;
using System.Threading;
using Client;
using Client.Account;
using Client.TeacherPlatform;
using GameEngine;
using Tech.Flow;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;
using Xunit;

namespace Tests.StartUp;

public sealed class BrandingTests : EndToEndTestBase
{
    private const float ShortFrameSeconds = 0.001f;

    [Fact]
    public void BrandingUsesAPartnersNameAndLogosUntilTheyAreRemoved()
    {
        var picture = new Texture(7, 5).EncodePng();
        using var server = new LocalServer((_, response) => response.OutputStream.Write(picture));
        StartAndEnter(Product.WrenfoldTeacherPlatform);
        // The last standard logo to load.
        Until(static () => Branding.IconWhiteBg != null);
        var standardLogo = Branding.StandardBlackBg;
        var flags = Pellora.BaseService!.ProductFlags;
        flags.SetFlag("BrandingName", "Sunny Kids");
        flags.SetFlag("StandardBlackBg", server.Address + "logo.png");
        // In short frames, the time limit for the logos cannot expire while a busy machine answers.
        LoadBranding(ShortFrameSeconds);
        Assert.Equal("Sunny Kids", Branding.BrandName);
        Assert.Equal(7, Branding.StandardBlackBg!.Texture.Width);

        flags.SetFlag("BrandingName", "false");
        LoadBranding();
        Assert.Equal("Wrenfold", Branding.BrandName);
        Assert.Equal(standardLogo, Branding.StandardBlackBg);
    }

    [Fact]
    public void BrandingKeepsTheStandardLogoWhereThePartnersCannotBeUsed()
    {
        using var server = new LocalServer((_, response) => response.StatusCode = (int)HttpStatusCode.NotFound);
        StartAndEnter(Product.WrenfoldTeacherPlatform);
        // The last standard logo to load.
        Until(static () => Branding.IconWhiteBg != null);
        var iconLogo = Branding.IconWhiteBg;
        var verticalLogo = Branding.VerticalWhiteBg;
        var flags = Pellora.BaseService!.ProductFlags;
        flags.SetFlag("BrandingName", "Sunny Kids");
        flags.SetFlag("SmallIconWhiteBg", server.Address + "gone.png");
        // Only addresses of web pages are accepted, because account flags come from outside.
        File.WriteAllBytes($"{Application.PersistentFolder}/logo.png", new Texture(7, 5).EncodePng());
        flags.SetFlag("VerticalWhiteBg", $"file://{Application.PersistentFolder}/logo.png");
        LoadBranding();
        Assert.Equal(iconLogo, Branding.IconWhiteBg);
        Assert.Equal(verticalLogo, Branding.VerticalWhiteBg);
    }

    [Fact]
    public void BrandingWaitsOnlyBrieflyForAPartnersLogoAndShowsItWhenItArrives()
    {
        var picture = new Texture(7, 5).EncodePng();
        using var asked = new ManualResetEventSlim();
        using var over = new ManualResetEventSlim();
        using var server = new LocalServer((_, response) =>
        {
            asked.Set();
            over.Wait();
            response.OutputStream.Write(picture);
        });
        StartAndEnter(Product.WrenfoldTeacherPlatform);
        var flags = Pellora.BaseService!.ProductFlags;
        flags.SetFlag("BrandingName", "Sunny Kids");
        flags.SetFlag("SmallIconWhiteBg", server.Address + "logo.png");
        var sideBar = TeacherPlatform.Instance!.Layout;

        try
        {
            var branding = new Coroutine(Branding.Initialise);
            UntilInRealTime(() => asked.IsSet);
            Until(() => branding.IsDeleted, 6);
            Assert.StartsWith("Sunny Kids\n", sideBar.CurriculumSideBarText.Text);
            Assert.NotNull(sideBar.CurriculumImage.Sprite);
            over.Set();
            UntilInRealTime(() => sideBar.CurriculumImage.Sprite!.Texture.Width == 7);
        }
        finally
        {
            over.Set();
        }
    }

    private void LoadBranding(float frameSeconds = 1 / 60f)
    {
        var branding = new Coroutine(Branding.Initialise);
        UntilInRealTime(() => branding.IsDeleted, frameSeconds);
    }
}
