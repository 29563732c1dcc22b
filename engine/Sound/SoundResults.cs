/*
 * Maps each result code to a fixed English sentence, as an extension method that needs no state
 * and never throws.
 */
namespace GameEngine;

/// <summary>Describes the values of <see cref="SoundResult"/>.</summary>
public static class SoundResults
{
    /// <summary>
    /// Values outside the enum, such as a cast 5, reach the last arm.
    /// </summary>
    public static string Text(this SoundResult result) => result switch
    {
        SoundResult.OK => "No errors.",
        SoundResult.ERR_NET_SOCKET_ERROR => "The network port could not be opened.",
        SoundResult.ERR_EVENT_ALREADY_LOADED => "An event of this bank is already loaded from another one.",
        SoundResult.ERR_INVALID_HANDLE => "The object has been released or unloaded.",
        SoundResult.ERR_NOT_FOUND => "There is nothing of that name.",
        SoundResult.ERR_BAD_DATA => "A value is invalid.",
        _ => "Unknown error.",
    };
}
