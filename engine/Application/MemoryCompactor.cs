using System;
using System.Runtime.InteropServices;
using System.Threading;

namespace GameEngine;

/// <summary>Returns the memory that loading has left unused to the operating system.</summary>
internal static class MemoryCompactor
{
    /// <summary>A compaction stops all threads for about a tenth of a second, so it runs only after this much has been allocated.</summary>
    private const long MinAllocatedBytes = 8 << 20;

    /// <summary>The collection in the background competes with visible frames, so it waits until more has been allocated.</summary>
    private const long MinAllocatedBytesForCollection = 24 << 20;

    private const int QuietFramesAfterLoad = 15;

    /// <summary>A frame that allocates more than this is still loading something.</summary>
    private const int BusyFrameBytes = 64 << 10;

    /// <summary>
    /// The C library gives each block of at least this size pages of its own, which return to the system when the block is freed. A texture
    /// with 512 x 512 pixels is as large.
    /// </summary>
    private const int MinSeparateBlockBytes = 1 << 20;

    /// <summary>M_MMAP_THRESHOLD of the GNU C library.</summary>
    private const int SeparateBlockThresholdOption = -3;

    /// <summary>
    /// How much unused memory the C library keeps at the end of its heap. A software renderer needs some megabytes anew in each frame, and
    /// returning them every time takes milliseconds.
    /// </summary>
    private const int KeptHeapBytes = 12 << 20;

    /// <summary>M_TRIM_THRESHOLD of the GNU C library.</summary>
    private const int TrimThresholdOption = -1;

    private static long _allocatedAtLastRun;
    private static long _allocatedAtLastCollection;
    private static long _allocatedAtLastFrame;
    private static int _quietFrames;

    /// <summary>
    /// Makes the C library return large blocks to the system as soon as they are freed. By default it soon stops doing so, and the textures
    /// that come and go, which a software renderer keeps on the C heap, leave gaps of 60 MB there.
    /// </summary>
    public static unsafe void ReturnLargeBlocks()
    {
        if (!NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "mallopt", out var address))
            return;
        var setOption = (delegate* unmanaged<int, int, int>)address;
        setOption(SeparateBlockThresholdOption, MinSeparateBlockBytes);
        setOption(TrimThresholdOption, KeptHeapBytes);
    }

    /// <summary>
    /// Called in every frame. Some time after a load it frees the decoded files and pixels that the load has left, on a background thread;
    /// the runtime by itself would first let them grow to a hundred megabytes.
    /// </summary>
    public static void CollectWhenQuiet()
    {
        var allocated = GC.GetTotalAllocatedBytes();
        _quietFrames = allocated - _allocatedAtLastFrame < BusyFrameBytes ? _quietFrames + 1 : 0;
        _allocatedAtLastFrame = allocated;
        if (_quietFrames < QuietFramesAfterLoad || allocated - _allocatedAtLastCollection < MinAllocatedBytesForCollection)
            return;
        _allocatedAtLastCollection = allocated;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false, compacting: false);
        // Loading leaves free memory on the C heap too. Returning it takes some milliseconds, so that the main thread does not wait for it.
        ThreadPool.UnsafeQueueUserWorkItem(static _ => TrimNativeHeap(), null);
    }

    public static void Compact()
    {
        var allocated = GC.GetTotalAllocatedBytes();
        if (allocated - _allocatedAtLastRun < MinAllocatedBytes)
            return;
        _allocatedAtLastRun = allocated;
        _allocatedAtLastCollection = allocated;
        // The collection needs room for the objects that it moves, so everything else is returned first.
        ReturnNativeMemory();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        // Finalizers hand over the GPU copies of collected meshes and textures, which the device then deletes.
        GC.WaitForPendingFinalizers();
        ReturnNativeMemory();
    }

    private static void ReturnNativeMemory()
    {
        DrawingModule.Current.Device.FreeUndrawn();
        TrimNativeHeap();
        PagedFontData.DropUsedPages();
    }

    // A software renderer keeps textures on the C heap, which the GNU C library does not shrink by itself. The next frames need the kept part.
    private static unsafe void TrimNativeHeap()
    {
        if (NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "malloc_trim", out var trim))
            ((delegate* unmanaged<nuint, int>)trim)(KeptHeapBytes);
    }
}
