/*
 * Checks how an edition's pack, the build manifest and the command line turn into the settings the
 * program runs with. The tests start a TestHost with chosen packs or arguments, because
 * BaseGame.LoadBuildManifest and CommandLineArgProcessor take their input from the running host.
 * The manifest then goes to the factories for the build, platform and product configurations,
 * whose results are compared. Other tests call the factories or EditionPacks directly to check the
 * errors they raise.
 */
using System;
using System.IO;
using Client.Account;
using Client.EntrySequence.Build;
using Client.EntrySequence.Platform.CommandLineArgProcessor;
using Client.EntrySequence.Platform.Configurations;
using Client.EntrySequence.Product.Configuration;
using Client.TeacherPlatform;
using Client.UIs.DebugMenu;
using EngineClient;
using GameEngine;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;
using WrenfoldTools.Content;
using Xunit;

namespace Tests.Editions;

/// <summary>Tests of the settings that the program derives from an edition's file and from the command line.</summary>
public sealed class EditionConfigurationTests : FlowTestBase
{
    [Theory]
    [InlineData("world", "Debug", "Wrenfold World", true, Collection.GameWorld)]
    [InlineData("classroom", "Release", "Wrenfold Classroom", false, Collection.Classroom)]
    public void EditionFileDeterminesTheProgramsSettings(string edition, string configuration, string name, bool isFullScreen, Collection curriculum)
    {
        var folder = Own(new TemporaryFolder()).Path;
        // The packs are written from the project's real edition files, so a change to those files
        // can fail this test. The date passed here must come back as the manifest's time. The host
        // then loads one of them, such as "world-debug.pack".
        EditionPacks.Write(ProjectFolder.PathOf("content/editions"), folder, new DateTime(2026, 5, 1));
        using (TestHost.Start(new EngineOptions { Packs = [Path.Combine(folder, $"{edition}-{configuration.ToLowerInvariant()}.pack")] }))
        {
            var isDebug = configuration == "Debug";
            var manifest = BaseGame.LoadBuildManifest();
            Assert.Equal(new DateTime(2026, 5, 1), manifest.Time);
            Assert.Equal(isDebug, BuildConfigurationFactory.Create(manifest.Configuration).AllowCheats);
            // Only debug builds contain the settings of the automatic players.
            Assert.Equal(isDebug ? new AutomationParameters().ToString() : null, AutomationParameters.ReadParametersFromFile()?.ToString());
            Assert.True(PlatformConfigurationFactory.Create(manifest.Platform).AllowQuit);
            var product = ProductConfigurationFactory.Create(manifest);
            Assert.Equal(name, product.ProductName);
            Assert.Equal(isFullScreen, product.IsFullScreen);
            product.Factory.CreateCurriculumLoadSettings(out var collections, out var additional);
            Assert.Equal(curriculum, collections);
            Assert.Null(additional);
        }
    }

    /// <summary>
    /// The store flag changes the result only for the World edition on Android. The Classroom
    /// edition gets its website configuration on Android even with the flag set.
    /// </summary>
    [Theory]
    [InlineData(Product.WrenfoldWorld, BuildPlatform.Android, true, typeof(GameWorldPlayStoreProductConfiguration))]
    [InlineData(Product.WrenfoldWorld, BuildPlatform.Android, false, typeof(GameWorldWebsiteApkProductConfiguration))]
    [InlineData(Product.WrenfoldWorld, BuildPlatform.Mac, false, typeof(GameWorldProductConfiguration))]
    [InlineData(Product.WrenfoldTeacherPlatform, BuildPlatform.Android, true, typeof(ClassroomWebsiteApkProductConfiguration))]
    [InlineData(Product.WrenfoldTeacherPlatform, BuildPlatform.Windows, false, typeof(ClassroomPCProductConfiguration))]
    [InlineData(Product.WrenfoldAdminPortal, BuildPlatform.Windows, false, null)]
    public void ProductConfigurationFactoryDistinguishesStores(Product product, BuildPlatform platform, bool isForStore, Type? expected)
    {
        var manifest = new BuildManifest { Product = product, Platform = platform, PlayStoreBuild = isForStore };
        // A null type in the data stands for a product without a configuration, for which the
        // factory throws.
        if (expected == null)
            Assert.Throws<NotImplementedException>(() => ProductConfigurationFactory.Create(manifest));
        else
            Assert.IsType(expected, ProductConfigurationFactory.Create(manifest));
    }

    [Fact]
    public void MissingBuildManifestMeansADevelopmentBuild()
    {
        using var host = TestHost.Start(new EngineOptions());
        // No pack is loaded, so the product comes from this preference. It is set before the
        // manifest is loaded, since the load reads it.
        Preferences.SetInt("DefaultProduct", (int)Product.WrenfoldWorld);
        var manifest = BaseGame.LoadBuildManifest();
        Assert.True(manifest.DevBuild);
        Assert.Equal(BuildConfiguration.Debug, manifest.Configuration);
        Assert.Equal(Product.WrenfoldWorld, manifest.Product);
        Assert.Equal("", manifest.ServerAddress);
    }

    [Fact]
    public void ConfigurationFactoriesRejectUnknownValues()
    {
        Assert.Throws<ArgumentOutOfRangeException>(static () => BuildConfigurationFactory.Create((BuildConfiguration)3));
        Assert.Throws<ArgumentOutOfRangeException>(static () => PlatformConfigurationFactory.Create((BuildPlatform)5));
    }

    /// <summary>
    /// A language of -1 means that none was given. A later invalid value cancels an earlier valid
    /// one, as in "3" followed by "x". An option without a value does not swallow the next option,
    /// so "songs" still reaches the branch. Names are case-sensitive, which is why "-Language 3"
    /// has no effect.
    /// </summary>
    [Theory]
    [InlineData("-language 3", 3, null)]
    [InlineData("-language", -1, null)]
    [InlineData("-language 3 -language x", -1, null)]
    [InlineData("-language -branch_override songs", -1, "songs")]
    [InlineData("-Language 3 -branch_override", -1, null)]
    public void CommandLineArgProcessorReadsLanguageAndBranch(string line, int language, string? branch)
    {
        using var host = TestHost.Start(new EngineOptions { Arguments = line.Split(' ') });
        new CommandLineArgProcessor().Process(out var desired);
        Assert.Equal(language, desired);
        // The language is returned through the out parameter, but the branch is stored in the
        // device preferences and must be read from there.
        Assert.Equal(branch, DevicePrefs.GetString("branch_override", null));
    }

    [Fact]
    public void EditionPacksReportAnUnknownMember()
    {
        var folder = Own(new TemporaryFolder()).Path;
        // The misspelled member must stop the writing with an error that names it, instead of
        // being ignored and leaving the product unset.
        File.WriteAllText(Path.Combine(folder, "world.json"), "{ \"produkt\": \"WrenfoldWorld\" }");
        var error = Assert.Throws<ContentException>(() => EditionPacks.Write(folder, folder, DateTime.Now));
        Assert.Contains("produkt", error.Message);
    }
}
