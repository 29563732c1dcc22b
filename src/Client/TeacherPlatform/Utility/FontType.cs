/*
 * Gives each font a fixed number, and FontMapData names two of these fonts to say which one
 * replaces the other in a language. The numbers are written out, so inserting or reordering
 * entries does not change the others.
 */
namespace Client.TeacherPlatform.Utility;

/// <summary>The fonts of the user interface.</summary>
public enum FontType
{
    /// <summary>
    /// Zero makes this the value of a FontType that was never set.
    /// </summary>
    HeiTi = 0,
    RobotoMedium = 1,
    RobotoRegular = 2,
    NotoSansCJKscMedium = 3,
    NotoSansCJKscRegular = 4,
    PingFang = 5,
    SFProRegular = 6,
    MgOpenModataBold = 7,
    LiberationSans = 8,
    MgOpenModataRegular = 9,
    RobotoBold = 10,
    RubikBold = 11,
    RubikRegular = 12,
    RubikSemiBold = 13,
    QuicksandBold = 100,
    QuicksandMedium = 101,
    VolkswagenSerialHeavy = 200,
    VolkswagenSerialRegular = 201,
    Helvetica = 300,
    HelveticaNeue = 301,
    NunitoBlack = 400,
    NunitoLight = 401,
    NotoSansKRRegular = 500,
    NotoSansKRMedium = 501,
    NotoSansJPRegular = 600,
    NotoSansJPMedium = 601,
    NotoSansThaiRegular = 700,
    NotoSansThaiRegularBoldEnglish = 701,
}
