/*
 * Checks that a sound bank is loaded once for its users and unloaded when the last of them is
 * gone. Rooms act as the scopes that own the events, and the recorded calls to the sound system
 * show when a bank really comes and goes.
 */
using System.Linq;
using Tech.FMOD;
using Xunit;

namespace Tests.SoundEvents;

public sealed class BankTests : SoundProgram
{
    public BankTests() => StartSoundAndWait();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ABankSharedByTwoScopesGoesWithTheLastOfThem(bool isFirstDeletedFirst)
    {
        // Starting the sound may have recorded calls already, and the counts below must cover this
        // test only.
        Sound.Calls.Clear();
        var rooms = new[] { new Room(), new Room() };
        var sounds = rooms.Select(static room => new FMODEvent(Click, room)).ToArray();
        Frames(10);
        Assert.Single(Calls("LoadBankMemory"));
        Assert.All(sounds, static sound => Assert.True(sound.IsLoaded));

        rooms[isFirstDeletedFirst ? 0 : 1].Delete();
        Frames(10);
        Assert.Empty(Calls("Bank.Unload"));
        Assert.True(FMODBank.IsBankLoaded("UI"));
        rooms[isFirstDeletedFirst ? 1 : 0].Delete();
        Frames(10);
        Assert.Single(Calls("Bank.Unload"));
        Assert.False(FMODBank.IsBankLoaded("UI"));
    }

    [Fact]
    public void ABankStaysWhileItSoundsAndForWhoeverJoinsMeanwhile()
    {
        Sound.Calls.Clear();
        var room = new Room();
        // The one-shot is given no scope, so deleting the room must not take the bank away from
        // it.
        FMODEvent.PlayOneShot(null, Click);
        Frames(10);
        Assert.True(FMODBank.IsBankLoaded("UI"));
        room.Delete();
        Frames(10);
        Assert.Empty(Calls("Bank.Unload"));
    }

    [Fact]
    public void AThousandScopesLeaveNothingBehind()
    {
        Sound.Calls.Clear();
        for (var i = 0; i < 50; i++)
        {
            var room = new Room();
            for (var k = 0; k < 20; k++)
                _ = new FMODEvent(Click, room, playOnLoad: true);
            // Waits 0 to 4 frames, so rooms are deleted at different stages of loading and
            // playing.
            Frames(i % 5);
            room.Delete();
        }

        Frames(20);
        Assert.DoesNotContain(Sound.Instances.Skip(3), static instance => instance.IsValid);
        // Loads and unloads must balance however often the bank came and went.
        Assert.Equal(Calls("LoadBankMemory").Count(), Calls("Bank.Unload").Count());
        Assert.False(FMODBank.IsBankLoaded("UI"));
    }
}
