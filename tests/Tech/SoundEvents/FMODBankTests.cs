/*
 * Follows a sound bank from its first use to its unloading, as events and their scopes come and
 * go. Events that share the bank cause one load, and the bank goes when the last scope using it is
 * deleted and nothing plays from it. The tests read this from the calls recorded by the sound
 * engine's double and from IsBankLoaded. Starting the sound system makes calls of its own, so
 * tests that count loads clear the record first.
 */
using System;
using System.Linq;
using GameEngine;
using Tech.FMOD;
using Xunit;

namespace Tests.SoundEvents;

public sealed class FMODBankTests : SoundTestBase
{
    public FMODBankTests() => StartSoundAndWait();

    /// <summary>
    /// Both orders of deletion are tried, so neither the scope that loaded the bank nor the one
    /// that joined later may decide alone.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void FMODBankSharedByTwoScopesIsUnloadedWithTheLastOfThem(bool isFirstDeletedFirst)
    {
        Sound.Calls.Clear();
        var scopes = new[] { new EmptyScope(), new EmptyScope() };
        var sounds = scopes.Select(static scope => new FMODEvent(Click, scope)).ToArray();
        Frames(10);
        Assert.Single(Calls("LoadBankMemory"));
        Assert.All(sounds, static sound => Assert.True(sound.IsLoaded));

        scopes[isFirstDeletedFirst ? 0 : 1].Delete();
        Frames(10);
        Assert.Empty(Calls("Bank.Unload"));
        Assert.True(FMODBank.IsBankLoaded("UI"));
        scopes[isFirstDeletedFirst ? 1 : 0].Delete();
        Frames(10);
        Assert.Single(Calls("Bank.Unload"));
        Assert.False(FMODBank.IsBankLoaded("UI"));
    }

    [Fact]
    public void FMODBankStaysLoadedWhileItPlaysAndForAScopeThatJoinsMeanwhile()
    {
        var first = new EmptyScope();
        var sound = new FMODEvent(Click, first, playOnLoad: true);
        Frames(10);
        // The playing sound moves to another scope and outlives its first one, so now only the
        // sound itself holds the bank.
        first.TransferDependant(sound, new EmptyScope());
        first.Delete();
        Frames(10);
        Assert.Empty(Calls("Bank.Unload"));

        var second = new EmptyScope();
        var joined = new FMODEvent(Click, second);
        Frames(10);
        // The second scope joined while the bank was held by the sound alone. The end of that
        // sound must not unload it under the newcomer.
        sound.Delete();
        Frames(10);
        Assert.True(joined.IsLoaded);
        Assert.Empty(Calls("Bank.Unload"));
        second.Delete();
        Frames(10);
        Assert.Single(Calls("Bank.Unload"));
    }

    [Fact]
    public void FMODBankDoesNotKeepItsFirstScopeInMemory()
    {
        var first = UseBriefly();
        Frames(10);
        GC.Collect();
        Assert.True(FMODBank.IsBankLoaded("UI"));
        Assert.False(first.IsAlive);

        // A method of its own, because a debug build keeps local variables alive until their method ends.
        WeakReference UseBriefly()
        {
            var scope = new EmptyScope();
            _ = new FMODEvent(Click, scope);
            Frames(10);
            // This scope is not deleted and keeps the bank loaded, so a reference from the bank to
            // the first scope would show as a live object after the collection.
            _ = new FMODEvent(Click, new EmptyScope());
            Frames(10);
            scope.Delete();
            return new WeakReference(scope);
        }
    }

    [Fact]
    public void FMODBankStaysLoadedAfterASoundWithoutAScope()
    {
        var scope = new EmptyScope();
        _ = new FMODEvent(Click, scope);
        // With no scope there is no end to wait for, so the bank stays even after the sound and
        // the other scope are gone.
        var sound = FMODEvent.PlayOneShot(null, Click);
        Frames(10);
        sound.Delete();
        scope.Delete();
        Frames(10);
        Assert.Empty(Calls("Bank.Unload"));
        Assert.True(FMODBank.IsBankLoaded("UI"));
    }

    /// <param name="isRefused">Whether the sound engine refuses the bank at once, or fails while it loads.</param>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void FMODBankThatFailsToLoadIsReportedOnceAndTriedAgainEachSecond(bool isRefused)
    {
        Sound.Calls.Clear();
        // Two refusals are queued, one for each of the first two attempts, and the third is let
        // through.
        if (isRefused)
            Sound.Answer("LoadBankMemory", SoundResult.ERR_BAD_DATA, SoundResult.ERR_BAD_DATA);
        else
            Sound.BankState = SoundLoadingState.ERROR;
        var sound = new FMODEvent(Click, null);
        // The first attempt falls within 50 frames, the second by frame 110 and the successful
        // third by frame 180.
        Frames(50);
        Assert.Single(Calls("LoadBankMemory"));
        Frames(60);
        Assert.Equal(2, Calls("LoadBankMemory").Count());
        Assert.Contains("bank UI", Assert.Single(TakeErrors()));

        Sound.BankState = SoundLoadingState.LOADED;
        Frames(70);
        Assert.True(sound.IsLoaded);
    }

    [Fact]
    public void FMODBankAndSoundInstancesAreReleasedWithTheirScopes()
    {
        Sound.Calls.Clear();
        var olderInstances = Sound.Instances.Count;
        for (var i = 0; i < 50; i++)
        {
            var scope = new EmptyScope();
            for (var k = 0; k < 20; k++)
                _ = new FMODEvent(Click, scope, playOnLoad: true);
            // Runs 0 to 4 frames, so that the scopes are deleted at different stages of loading.
            Frames(i % 5);
            scope.Delete();
        }

        Frames(20);
        Assert.DoesNotContain(Sound.Instances.Skip(olderInstances), static instance => instance.IsValid);
        // The bank may come and go several times during the loop, so loads are compared with
        // unloads and not with a fixed number.
        Assert.Equal(Calls("LoadBankMemory").Count(), Calls("Bank.Unload").Count());
        Assert.False(FMODBank.IsBankLoaded("UI"));
    }
}
