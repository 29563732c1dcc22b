using System;
using System.Runtime.InteropServices;
using System.Threading;

namespace GameEngine;

/// <summary>Gives memory that is no longer needed after loading back to the operating system.</summary>
internal static class MemoryCompactor
{
    /// <summary>The bytes that must have been allocated since the last compaction, which stops all threads for about a tenth of a second.</summary>
    private const long MinAllocatedBytesForCompaction = 8 << 20;

    /// <summary>The bytes that must have been allocated since the last compaction or background collection, which competes with visible frames.</summary>
    private const long MinAllocatedBytesForCollection = 24 << 20;

    private const int QuietFramesAfterLoad = 15;

    /// <summary>A frame that allocates more than this is still loading something.</summary>
    private const int BusyFrameBytes = 64 << 10;

    /// <summary>The size of a texture with 512 x 512 pixels. Blocks from this size on are returned to the system as soon as they are freed.</summary>
    private const int MinSeparateBlockBytes = 1 << 20;

    /// <summary>M_MMAP_THRESHOLD of the GNU C library: the size from which a block gets memory pages of its own.</summary>
    private const int SeparateBlockThresholdOption = -3;

    /// <summary>
    /// The unused memory that the C library keeps at the end of its heap. A software renderer allocates some megabytes in each frame, and
    /// returning them every time takes milliseconds.
    /// </summary>
    private const int KeptHeapBytes = 12 << 20;

    /// <summary>M_TRIM_THRESHOLD of the GNU C library: the unused memory from which it shrinks its heap.</summary>
    private const int TrimThresholdOption = -1;

    /// <summary>The number of heaps for all threads. By default each gets its own, and keeps the memory that it needed for loading.</summary>
    private const int MaxHeaps = 4;

    /// <summary>M_ARENA_MAX of the GNU C library: the number of heaps that are created.</summary>
    private const int MaxHeapsOption = -8;

    private static long _allocatedAtLastCompaction;
    private static long _allocatedAtLastCollection;
    private static long _allocatedAtLastFrame;
    private static int _quietFrames;

    /// <summary>Makes the C library share its heaps between threads, and return large blocks to the system as soon as they are freed.</summary>
    /// <remarks>
    /// By default, the library soon keeps large blocks on its heap. Freed textures of a software renderer would leave gaps of 60 MB there.
    /// </remarks>
    public static unsafe void LimitNativeHeap()
    {
        if (!NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "mallopt", out var address))
            return;
        var setOption = (delegate* unmanaged<int, int, int>)address;
        setOption(SeparateBlockThresholdOption, MinSeparateBlockBytes);
        setOption(TrimThresholdOption, KeptHeapBytes);
        setOption(MaxHeapsOption, MaxHeaps);
    }

    /// <summary>Starts a background collection when loading has ended some frames ago. Called in every frame.</summary>
    /// <remarks>The runtime by itself would let the decoded files and pixels of several loads grow to a hundred megabytes first.</remarks>
    public static void CollectWhenQuiet()
    {
        var allocated = GC.GetTotalAllocatedBytes();
        _quietFrames = allocated - _allocatedAtLastFrame < BusyFrameBytes ? _quietFrames + 1 : 0;
        _allocatedAtLastFrame = allocated;
        if (_quietFrames < QuietFramesAfterLoad || allocated - _allocatedAtLastCollection < MinAllocatedBytesForCollection)
            return;
        _allocatedAtLastCollection = allocated;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false, compacting: false);
        // Loading leaves free memory on the C heap too. Returning it takes some milliseconds, for which the main thread should not wait.
        ThreadPool.UnsafeQueueUserWorkItem(static _ => TrimNativeHeap(), null);
    }

    /// <summary>Collects and compacts all memory, unless little has been allocated since the last time.</summary>
    public static void Compact()
    {
        var allocated = GC.GetTotalAllocatedBytes();
        if (allocated - _allocatedAtLastCompaction < MinAllocatedBytesForCompaction)
            return;
        _allocatedAtLastCompaction = allocated;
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
        var device = DrawingModule.Current.Device;
        device.FreeUndrawn();
        device.DeleteUnused();
        TrimNativeHeap();
        PagedFontData.DropUsedPages();
    }

    // A software renderer keeps textures on the C heap. By itself, the GNU C library returns only the memory at its end.
    private static unsafe void TrimNativeHeap()
    {
        if (NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "malloc_trim", out var trim))
            ((delegate* unmanaged<nuint, int>)trim)(KeptHeapBytes);
    }
}
