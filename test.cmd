@echo off
rem Checks the format, builds everything and runs all tests. Ends with a line like "123 passed, 0 failed".
setlocal
cd /d "%~dp0"
set DOTNET_CLI_UI_LANGUAGE=en
where dotnet >nul 2>nul || (echo The .NET 10 SDK is missing: https://dotnet.microsoft.com/download & exit /b 1)
echo Checking the format.
dotnet format whitespace . --folder --exclude artifacts --verify-no-changes || exit /b 1
powershell -NoProfile -Command "$long = Get-ChildItem -Directory -Exclude artifacts | Get-ChildItem -Recurse -Filter *.cs | Select-String -Encoding utf8 '^.{151}'; $long | ForEach-Object { '{0}({1}): more than 150 characters.' -f $_.Path, $_.LineNumber }; exit [int][bool]$long" || exit /b 1
echo Building and testing.
dotnet build -c Release -v quiet -nologo || exit /b 1
set "log=%TEMP%\harnock-test-%RANDOM%.log"
dotnet test --no-build -c Release %* > "%log%"
set "status=%ERRORLEVEL%"
type "%log%"
set "passed="
set "failed=0"
for /f "tokens=2" %%n in ('findstr /c:" succeeded: " "%log%"') do set "passed=%%n"
for /f "tokens=2" %%n in ('findstr /c:" failed: " "%log%"') do set "failed=%%n"
del "%log%"
if not defined passed (echo No test ran. & exit /b 1)
echo.
echo %passed% passed, %failed% failed
exit /b %status%
