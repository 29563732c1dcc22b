/*
 * Numbers the products; build records store these numbers, so existing ones must stay fixed.
 */
namespace Velmont.Wrenfold.Shared.Build;

/// <summary>The editions and related products.</summary>
public enum Product
{
    WrenfoldTeacherPlatform = 0,
    WrenfoldWorld = 1,
    WrenfoldAdminPortal = 2,
    WrenfoldStorybooks = 3,
    WrenfoldReports = 4,
    VelmontHome = 5,
}
